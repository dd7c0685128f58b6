/*
 * Shows the other participant's name between the boat's picture and the boat's name at the top of
 * a thread, next to a back button. Picture and boat name share one handler that opens the listing.
 * The name comes from the same function as in the inbox, so a conversation is called the same in
 * both places.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { BackButton } from '@/components/buttons/BackButton';
import { ErrorResilientImage } from '@/components/pictures/ErrorResilientImage';
import { Text } from '@/components/texts/Text';
import { navigate, SCREENS } from '@/navigation';
import type { Conversation } from '@/queries/inbox';
import { legacyColors } from '@/theme';
import { IMAGE_SIZES, normalizeBoatImageUrl } from '@/utils/images';

import { getConversationContactDisplayName } from '../conversations';

/** Whom the user writes to, and about which boat. */
export const MessageHeader = ({ conversation }: { conversation: Conversation }) => {
  const { boatImageUrl, friendlyName, metadata } = conversation;
  // A conversation without a listing id still shows its picture and boat name, but pressing them
  // does nothing. The id is turned into text before it goes to the listing screen.
  const openListing = () => {
    if (metadata.imtId) navigate(SCREENS.SINGLE_LISTING, { boatId: String(metadata.imtId) });
  };

  return (
    <View testID="message-header" style={styles.header}>
      <BackButton buttonStyle={styles.back} />
      <View style={styles.column}>
        <Pressable
          testID="boat-image-pressable"
          // The boat's name is the same button.
          aria-hidden
          onPress={openListing}
        >
          <ErrorResilientImage
            testID="boat-image"
            source={normalizeBoatImageUrl(boatImageUrl, IMAGE_SIZES.INBOX)}
            style={styles.picture}
          />
        </Pressable>
        <Text numberOfLines={1} style={styles.name}>
          {getConversationContactDisplayName(conversation)}
        </Text>
        <Pressable
          testID="listing-name-pressable"
          role="button"
          hitSlop={HIT_SLOP}
          onPress={openListing}
        >
          <Text numberOfLines={1} style={styles.listing}>
            {friendlyName}
          </Text>
        </Pressable>
      </View>
    </View>
  );
};

const HIT_SLOP = { top: 15, bottom: 15, left: 15, right: 15 };
/**
 * The back button's width and the header's right padding are both this value, which keeps the
 * column in the middle: in a header 390 wide, it runs from 48 to 342, centred on 195. Changing one
 * without the other shifts it.
 */
const SIDE = 48;

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingRight: SIDE,
    borderBottomWidth: 1,
    borderBottomColor: legacyColors.border,
    backgroundColor: legacyColors.card,
  },
  back: { width: SIDE, paddingLeft: 16 },
  column: { flex: 1, alignItems: 'center' },
  picture: { width: 56, height: 56, borderRadius: 28 },
  name: { marginTop: 4, fontSize: 18, fontWeight: '700' },
  listing: { marginTop: 2, fontSize: 14 },
});
