import type { Action } from './action';

type Workflow<Apis extends unknown[]> = (...args: [...Apis, never]) => Generator;

/** The type of the action that a workflow reads after its endpoint objects. One that reads none answers any. */
type TypeRead<Apis extends unknown[], Run extends Workflow<Apis>> =
  Parameters<Run> extends [...{ [Index in keyof Apis]: unknown }, Action<infer Type>] ? Type : string;

/** One row of the root table: the workflow that answers an action type, with its endpoint objects filled in. */
export interface SagaBinding {
  kind: 'latest' | 'every';
  type: string;
  run: (action: never) => Generator;
}

/** A newer action of the type cancels the running workflow. A workflow without endpoint objects is given `undefined`. */
export function latest<Apis extends unknown[], Run extends Workflow<Apis>>(
  type: TypeRead<Apis, Run>,
  workflow: Run,
  ...apis: Apis
): SagaBinding {
  return { kind: 'latest', type, run: (action) => workflow(...apis, action) };
}

/** Every action of the type starts a run of its own. */
export function every<Apis extends unknown[], Run extends Workflow<Apis>>(
  type: TypeRead<Apis, Run>,
  workflow: Run,
  ...apis: Apis
): SagaBinding {
  return { ...latest(type, workflow, ...apis), kind: 'every' };
}
