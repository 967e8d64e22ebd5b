// How a slice changes: a table that names, for each action type, the fields that take new values. Where keys of a
// payload are read, a payload that is missing all the same counts as an empty one.
import type { CreatedAction } from './ActionCreators';
import type { ActionType } from './ActionTypes';
import type { WorkerAction } from './RequestWorkers';

export type StoreAction = CreatedAction | WorkerAction;

type ActionOf<Type extends ActionType> = Extract<StoreAction, { type: Type }>;

type Changes<State> = {
  [Type in ActionType]?: (state: State, action: ActionOf<Type>) => Partial<State> | undefined;
};

/** A slice that doesn't know an action, or finds nothing to change, stays the same record. */
export function createSlice<State extends object>(initial: State, changes: Changes<State>) {
  return (state: State = initial, action: StoreAction): State => {
    const change = changes[action.type] as
      | ((state: State, action: StoreAction) => Partial<State> | undefined)
      | undefined;
    const fields = change?.(state, action);
    return fields ? { ...state, ...fields } : state;
  };
}
