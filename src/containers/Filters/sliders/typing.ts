import { useCallback, useEffect, useEffectEvent, useReducer, useRef } from 'react';

/** Commits the text of the input that is being edited, if any. */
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

/** Commits pending input first and runs the action after the next render, with the new state. */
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
