/*
 * Keeps the sheet's visibility in state, which the ref's present and dismiss and a press on the
 * backdrop change, and draws the content only while it is shown. An effect reports each change to
 * the callbacks.
 */
import {
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type PropsWithChildren,
  type ReactElement,
  type Ref,
} from 'react';
import { Pressable } from 'react-native';

interface Props extends PropsWithChildren {
  ref?: Ref<{ present: () => Promise<void>; dismiss: () => Promise<void> }>;
  dismissible?: boolean;
  footer?: ReactElement;
  onDidPresent?: () => void;
  onDidDismiss?: () => void;
}

/** A mock of the native sheet: a press on "sheet_backdrop" closes it. */
export const TrueSheet = ({
  ref,
  dismissible = true,
  footer,
  onDidPresent,
  onDidDismiss,
  children,
}: Props) => {
  const [isShown, setIsShown] = useState(false);
  // The visibility last reported. Starting as false, it keeps onDidDismiss silent on mounting, and
  // new callback functions, which rerun the effect, get no repeated report.
  const wasShown = useRef(false);
  useImperativeHandle(ref, () => ({
    present: async () => setIsShown(true),
    dismiss: async () => setIsShown(false),
  }));

  useEffect(() => {
    if (wasShown.current === isShown) return;
    wasShown.current = isShown;
    if (isShown) onDidPresent?.();
    else onDidDismiss?.();
  }, [isShown, onDidPresent, onDidDismiss]);

  if (!isShown) return null;
  return (
    <>
      <Pressable
        testID="sheet_backdrop"
        disabled={!dismissible}
        onPress={() => setIsShown(false)}
      />
      {children}
      {footer}
    </>
  );
};
