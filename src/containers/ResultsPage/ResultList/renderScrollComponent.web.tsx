import { ScrollView, type GestureResponderEvent, type ScrollViewProps } from 'react-native';

/** Without it a browser tells of a scroll only when it begins and ends. */
const FRAME_MS = 16;

type Handler = ((event: GestureResponderEvent) => void) | undefined;

/** A browser's scroll view leaves out when a finger begins and ends a drag: its touches tell. */
export const renderScrollComponent = ({
  onScrollBeginDrag,
  onScrollEndDrag,
  ...props
}: ScrollViewProps) => (
  <ScrollView
    {...props}
    scrollEventThrottle={FRAME_MS}
    onTouchStart={onScrollBeginDrag as Handler}
    onTouchEnd={onScrollEndDrag as Handler}
    onTouchCancel={onScrollEndDrag as Handler}
  />
);
