/*
 * Shows an announcement in the card modal, with a single button. Pressing it only passes the id to
 * the owner, who must then hide the popup.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { legacyColors } from '@/theme';

import { Modal } from './Modal';

import { usePictureSize } from './usePictureSize';

interface Props {
  id: string;
  /**
   * Falls back to null, because the modal would replace undefined with its own default title.
   */
  title?: string | null;
  message?: string | null;
  imageUrl?: string | null;
  /**
   * True when left out, so the owner must pass false to show anything.
   */
  hide?: boolean;
  onClose?: (id: string) => void;
}

/** An announcement with an optional picture. */
export const Popup = ({
  id,
  title = null,
  message = null,
  imageUrl = null,
  hide = true,
  onClose,
}: Props) => {
  // Stands before the early return because hooks must run on every render; the picture waits until
  // a size is known.
  const pictureSize = usePictureSize(imageUrl);
  if (hide) return null;

  return (
    <Modal
      testID="popup_modal"
      title={title}
      tagline={message}
      primary={{ button: 'Ok', onPress: () => onClose?.(id) }}
    >
      <View style={styles.content}>
        {pictureSize && <Image source={imageUrl} style={[styles.picture, pictureSize]} />}
      </View>
    </Modal>
  );
};

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderColor: legacyColors.border,
    backgroundColor: legacyColors.card,
  },
  picture: { marginTop: 8, maxWidth: '100%' },
});
