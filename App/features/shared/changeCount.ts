import type { Action } from '../../core/store/action';
import { mayBeStored } from '../../core/store/changes';

/** What a slice knows of changes after which its lists are out of date: they ask anew with each one, whoever has sent it. */
export interface ChangeCount {
  changeCount: number;
}

/** What a slice does at the success of such a change. */
export const countChange = ({ changeCount }: ChangeCount): ChangeCount => ({ changeCount: changeCount + 1 });

/** And at its failure: without words of the back end, it may have been stored. */
export const countDoubt = (state: ChangeCount, answer: Action): ChangeCount | undefined =>
  mayBeStored(answer) ? countChange(state) : undefined;
