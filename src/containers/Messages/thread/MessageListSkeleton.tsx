/*
 * Fills a thread with one bubble from each side while its messages load. It reuses the real Bubble
 * with grey bars in place of text, so sides, colours and tails match what follows.
 */
import { StyleSheet, View } from 'react-native';

import { WrappedShimmerPlaceholder } from '@/components/layout/WrappedShimmerPlaceholder';
import { CONVERSATION_PARTICIPANT } from '@/constants/conversations';

import type { ParticipantRole } from '../conversations';
import { Bubble } from './Bubble';

interface Props {
  type: ParticipantRole;
  testID?: string;
}

const MessageSkeletonItem = ({ type, testID = 'message-skeleton-item' }: Props) => (
  <Bubble
    testID={testID}
    // All but the other side's bubbles stand at the right here.
    role={
      type === CONVERSATION_PARTICIPANT.SELLER
        ? CONVERSATION_PARTICIPANT.SELLER
        : CONVERSATION_PARTICIPANT.BUYER
    }
    style={styles.bubble}
  >
    <WrappedShimmerPlaceholder width={220} height={12} />
    <WrappedShimmerPlaceholder width={220} height={12} />
  </Bubble>
);

/** Two bubbles until the messages arrive. */
export const MessageListSkeleton = () => (
  <View testID="message-list-skeleton" style={styles.list}>
    <MessageSkeletonItem type="seller" testID="message-skeleton-seller" />
    <MessageSkeletonItem type="buyer" testID="message-skeleton-buyer" />
  </View>
);

/**
 * Two paddings of 12 around a bar of 220 make 244. The minimum width stretches the bubble to 250,
 * the most that Bubble's own place allows.
 */
const styles = StyleSheet.create({
  list: { flex: 1, padding: 16 },
  bubble: { gap: 6, minWidth: 250, minHeight: 32 },
});
