/*
 * Connects a list of programmes in the store to the list component that shows it. The action from
 * `request` is dispatched when `useWholeList` calls for it, and what that hook returns is spread
 * into `PublishedList`.
 */
import type { ReactNode } from 'react';
import type { Action } from '../../../core/store/action';
import { useAppDispatch } from '../../../core/store/hooks';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../lists/PublishedList';
import { useWholeList } from '../lists/useWholeList';
import { ServiceHeader } from '../menuEntry';

interface ProgramListProps<Program> {
  programs: readonly Program[] | null;
  loading: boolean;
  isServiceError: boolean;
  request: () => Action;
  renderItem: (program: Program) => ReactNode;
}

/** The programmes in which a person is a student's tutor, or a tutor's student. */
export function ProgramList<Program>({ programs, request, renderItem, ...list }: ProgramListProps<Program>) {
  const dispatch = useAppDispatch();
  // `list` is whatever wasn't taken out of the props above, here `loading` and `isServiceError`; a
  // prop added to the interface later would reach the hook too.
  const rows = useWholeList('', () => dispatch(request()), { newPage: programs, ...list });
  return <PublishedList {...rows} header={<ServiceHeader />} renderItem={renderItem} emptyMessage={<ErrorMessage />} />;
}
