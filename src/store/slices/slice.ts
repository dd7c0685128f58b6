/** A table of action types: each is a text equal to its name. */
export const actionTypes = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Type in Name]: Type };

/** How the last step of a slice went; every slice carries it beside its own fields. */
export type Status = { errors: boolean; success: boolean; message: string; isWorking: boolean };

export const IDLE: Status = { errors: false, success: false, message: '', isWorking: false };
export const SUCCEEDED = { errors: false, success: true, isWorking: false };

export const failedWith = (failure: unknown): Status => ({
  errors: true,
  success: false,
  message: failure instanceof Error ? failure.message : String(failure ?? ''),
  isWorking: false,
});

/** Reducer cases for a request that starts and one that fails; they change only the status. */
export const working = <State extends Status>(state: State): State => ({
  ...state,
  errors: false,
  success: false,
  isWorking: true,
});
export const failed = <State extends Status>(
  state: State,
  { errors }: { errors: unknown },
): State => ({ ...state, ...failedWith(errors) });

type TypedAction = { type: string };

/** The actions that the creators of a module make. */
export type ActionsOf<Module> = {
  [Name in keyof Module]: Module[Name] extends (...args: never[]) => infer Action ? Action : never;
}[keyof Module];

type Handlers<State, Action extends TypedAction> = {
  [Type in Action['type']]?: (state: State, action: Extract<Action, { type: Type }>) => State;
};

/** A reducer from a table with one row for each action type; other actions change nothing. */
export const createReducer =
  <State, Action extends TypedAction>(initialState: State, handlers: Handlers<State, Action>) =>
  (state: State = initialState, action: TypedAction): State => {
    const handle = handlers[action.type as Action['type']];
    return handle ? handle(state, action as Parameters<typeof handle>[1]) : state;
  };
