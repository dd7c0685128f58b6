import { ScrollView, type GestureResponderEvent, type ScrollViewProps } from 'react-native';

type Handler = ((event: GestureResponderEvent) => void) | undefined;

/** A browser's scroll view leaves out when a finger begins and ends a drag: its touches tell. */
export const renderScrollComponent = ({
  onScrollBeginDrag,
  onScrollEndDrag,
  ...props
}: ScrollViewProps) => (
  <ScrollView
    {...props}
    onTouchStart={onScrollBeginDrag as Handler}
    onTouchEnd={onScrollEndDrag as Handler}
    onTouchCancel={onScrollEndDrag as Handler}
  />
);
