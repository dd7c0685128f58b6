/** True when it took the press. */
export type BackHandler = () => boolean;

const handlers: BackHandler[] = [];

/** The last one registered is asked first. */
export const addHandler = (handler: BackHandler) => {
  handlers.push(handler);
  return () => {
    const index = handlers.lastIndexOf(handler);
    if (index >= 0) handlers.splice(index, 1);
  };
};

export const pressBack = () => [...handlers].reverse().some((handler) => handler());
