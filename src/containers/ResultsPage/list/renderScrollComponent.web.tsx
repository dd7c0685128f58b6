import { ScrollView, type GestureResponderEvent, type ScrollViewProps } from 'react-native';

type Handler = ((event: GestureResponderEvent) => void) | undefined;

/** The browser's scroll view fires no begin- and end-drag events, so touch events stand in. */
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
