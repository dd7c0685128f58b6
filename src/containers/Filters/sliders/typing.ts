import { useCallback, useEffect, useEffectEvent, useReducer, useRef } from 'react';

/** Takes over what stands in the box that is being typed into. */
let endTyping: (() => void) | undefined;

/** Lets a press on "View boats" end the typing in a box that keeps the focus. */
export const useTyping = (onEnd: () => void) => {
  const latest = useRef(onEnd);
  useEffect(() => {
    latest.current = onEnd;
  });
  const end = useCallback(() => latest.current(), []);
  const release = useCallback(() => {
    if (endTyping === end) endTyping = undefined;
  }, [end]);
  useEffect(() => release, [release]);

  return {
    onFocus: () => {
      endTyping = end;
    },
    onBlur: () => {
      release();
      onEnd();
    },
  };
};

/** Runs an action with what was typed last: it sees the state that the end of typing leads to. */
export const useAfterTyping = (action: () => void) => {
  const [presses, press] = useReducer((count: number) => count + 1, 0);
  const run = useEffectEvent(action);
  useEffect(() => {
    if (presses > 0) run();
  }, [presses]);

  return () => {
    endTyping?.();
    press();
  };
};
