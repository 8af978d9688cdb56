import { useRef } from 'react';
import { useAppDispatch, useAppSelector } from '../../../../core/store/hooks';
import { CounterBox, type CounterBoxHandle } from '../../../../ui/fields/CounterBox';
import { useOnChange } from '../../../../ui/hooks/useOnChange';
import type { RegisterTask } from '../RegisterScheduleApi';
import { taskKey } from '../registerDay';
import RegisterScheduleActions, { dayOnShow } from '../registerScheduleSlice';

/** It finds its own hours, so that a step draws no other card anew. */
export function TaskCounter({ task }: { task: RegisterTask }) {
  const dispatch = useAppDispatch();
  const key = taskKey(task);
  const hours = useAppSelector(
    ({ registerSchedule }) =>
      dayOnShow(registerSchedule)?.tasks.find((held) => taskKey(held) === key)?.horas_imputadas_dia ?? 0,
  );
  const counter = useRef<CounterBoxHandle>(null);
  useOnChange(hours, () => counter.current?.resetValue(hours));
  return (
    <CounterBox
      ref={counter}
      defaultValue={hours}
      label={task.nombre_tarea ?? undefined}
      onPressCount={(value) => dispatch(RegisterScheduleActions.changeRegister(key, value))}
    />
  );
}
