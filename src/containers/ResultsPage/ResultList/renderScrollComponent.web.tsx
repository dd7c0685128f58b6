import { startTransition } from 'react';
import { ScrollView, type GestureResponderEvent, type ScrollViewProps } from 'react-native';

type Handler = ((event: GestureResponderEvent) => void) | undefined;

/**
 * A browser's scroll view leaves out when a finger begins and ends a drag: its touches tell.
 * It scrolls on the thread that runs script, so rows are drawn in steps that let it through.
 */
export const renderScrollComponent = ({
  onScrollBeginDrag,
  onScrollEndDrag,
  onScroll,
  ...props
}: ScrollViewProps) => (
  <ScrollView
    {...props}
    onScroll={(event) => startTransition(() => onScroll?.(event))}
    onTouchStart={onScrollBeginDrag as Handler}
    onTouchEnd={onScrollEndDrag as Handler}
    onTouchCancel={onScrollEndDrag as Handler}
  />
);
