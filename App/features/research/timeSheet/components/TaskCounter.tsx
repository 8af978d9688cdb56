/*
 * Ties a counter to one task of the day on show: its hours are read from the store by the task's
 * key, and a new count goes back with that same key.
 */
import { useAppDispatch, useAppSelector } from '../../../../core/store/hooks';
import { CounterBox } from '../../../../ui/fields/CounterBox';
import type { RegisterTask } from '../RegisterScheduleApi';
import { taskKey } from '../registerDay';
import RegisterScheduleActions, { dayOnShow } from '../registerScheduleSlice';

/** It finds its own hours, so that a step renders no other card anew. */
export function TaskCounter({ task }: { task: RegisterTask }) {
  const dispatch = useAppDispatch();
  const key = taskKey(task);
  // No hours, or no answered day, reads as 0.
  const hours = useAppSelector(
    ({ registerSchedule }) =>
      dayOnShow(registerSchedule)?.tasks.find((held) => taskKey(held) === key)?.horas_imputadas_dia ?? 0,
  );
  return (
    <CounterBox
      value={hours}
      label={task.nombre_tarea ?? undefined}
      onPressCount={(value) => dispatch(RegisterScheduleActions.changeRegister(key, value))}
    />
  );
}
