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
