/** A table of action types: each is a text equal to its name. */
export const actionTypes = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Type in Name]: Type };
