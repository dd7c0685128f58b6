import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

/** By default a browser's list reports only a scroll's start and end: rows would render late. */
const FRAME_MS = 16;

/** A long list, of which only what is near the screen is drawn. */
export const List = <Item,>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => (
  <FlashList scrollEventThrottle={FRAME_MS} {...props} />
);
