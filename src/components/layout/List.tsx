import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

/** Unasked, a browser tells of a scroll only when it begins and ends: rows would come too late. */
const FRAME_MS = 16;

/** A long list, of which only what is near the screen is drawn. */
export const List = <Item,>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => (
  <FlashList scrollEventThrottle={FRAME_MS} {...props} />
);
