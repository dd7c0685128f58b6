/** Returns true when it handled the press. */
export type BackHandler = () => boolean;

/** A window's own handlers: the last one that listens is asked first. */
export const makeBackKey = () => {
  const handlers: BackHandler[] = [];
  return {
    listen: (handler: BackHandler) => {
      handlers.push(handler);
      return () => {
        const index = handlers.lastIndexOf(handler);
        if (index >= 0) handlers.splice(index, 1);
      };
    },
    press: () => [...handlers].reverse().some((handler) => handler()),
  };
};
export type Listen = ReturnType<typeof makeBackKey>['listen'];
