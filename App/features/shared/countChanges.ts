import type { Action } from '../../core/store/action';
import { mayBeStored } from '../../core/store/changes';

/**
 * What a slice does at the success and at the failure of a change after which its lists are out of date: it counts in
 * `field`, and the lists ask anew with each count, whoever has sent the change. One without an answer counts as well.
 *
 *     const count = countChanges('changedTrips');
 *     defineSlice(..., { tripsAddSuccess: count, tripsAddFailure: count });
 */
export const countChanges =
  <Field extends string>(field: Field) =>
  (state: Record<Field, number>, answer: Action) =>
    mayBeStored(answer) ? ({ [field]: state[field] + 1 } as Record<Field, number>) : undefined;
