/*
 * Places its children in a speech bubble with a small tail, at a side and in a colour that follow
 * from the role. Messages and their placeholders both use it, and isOwn is shared with the message
 * item so that text and bubble agree on whose message it is.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { CONVERSATION_PARTICIPANT } from '@/constants/conversations';
import { legacyColors } from '@/theme';

import type { ParticipantRole } from '../conversations';

const { secondary, greyBackground } = legacyColors.color;

/**
 * The buyer role means "written by the user" here: getMessageRole gives it to the user's own
 * messages even when they are the seller.
 */
export const isOwn = (role: ParticipantRole) => role === CONVERSATION_PARTICIPANT.BUYER;

interface Props extends PropsWithChildren<Pick<ViewProps, 'style' | 'testID'>> {
  role: ParticipantRole;
}

/** The user's own bubbles stand at the right, the others at the left. */
export const Bubble = ({ role, style, testID, children }: Props) => (
  <View style={[styles.place, isOwn(role) ? styles.atRight : styles.atLeft]}>
    <View testID={testID} style={[styles.bubble, isOwn(role) ? styles.own : styles.foreign, style]}>
      {children}
    </View>
    <View style={[styles.tail, isOwn(role) ? styles.ownTail : styles.foreignTail]} />
  </View>
);

/**
 * The tail takes up its own height below the bubble, so the margin is reduced by it: 8 of tail and
 * 8 of margin keep bubbles 16 apart.
 */
const TAIL = 8;

const styles = StyleSheet.create({
  place: { maxWidth: 250, marginBottom: 16 - TAIL },
  atRight: { alignSelf: 'flex-end', alignItems: 'flex-end' },
  atLeft: { alignSelf: 'flex-start', alignItems: 'flex-start' },
  bubble: { padding: 12, borderRadius: 16 },
  own: { borderBottomRightRadius: 0, backgroundColor: secondary },
  foreign: { borderBottomLeftRadius: 0, backgroundColor: greyBackground },
  // A corner between two borders, of which only one is seen.
  tail: {
    width: 0,
    height: 0,
    borderTopWidth: TAIL,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  ownTail: { borderLeftWidth: TAIL, borderTopColor: secondary },
  foreignTail: { borderRightWidth: TAIL, borderTopColor: greyBackground },
});
