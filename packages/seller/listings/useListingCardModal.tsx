/*
 * Explains the figures of a listing card in a modal. The hook keeps the visibility and returns a
 * ready element together with the function that opens it; the caller places the element in its own
 * tree and passes the opener to whatever should be pressed. Closing is handled inside, through the
 * modal's onClose.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import { Modal } from '../kit/Modal';
import { Text } from '../kit/Text';
import { primaryTheme } from '../theme';

const { spacing } = primaryTheme.sizes;

/**
 * Shown in this order. The title is also the React key of its row, so no two entries may share
 * one.
 */
const metricsModalContent = [
  {
    title: 'Impressions',
    icon: icons.ScanSearch,
    description: 'The number of times your listing appeared in search results or category pages.',
  },
  {
    title: 'Views',
    icon: icons.Eye,
    description: 'The number of times someone clicked into and viewed your full listing.',
  },
  {
    title: 'Saves',
    icon: icons.Heart,
    description: 'The number of users who bookmarked or favorited your listing to revisit later.',
  },
  {
    title: 'Last Refresh',
    icon: icons.History,
    description: 'The point at which we collected this data.',
  },
];

/**
 * Takes no props: the text is the same for each listing, and the figures themselves stay on the
 * card.
 */
const MetricsModal = () => (
  <View style={styles.content}>
    <Text.Body variant="button">About these metrics</Text.Body>
    {metricsModalContent.map(({ title, icon, description }) => (
      <View key={title} style={styles.row}>
        <View style={styles.title}>
          <Icon icon={icon} size={20} />
          <Text.Body variant="smallBold">{title}</Text.Body>
        </View>
        <Text.Caption variant="info">{description}</Text.Caption>
      </View>
    ))}
  </View>
);

/** The explanation of a card's figures, with its opener. */
export const useListingCardModal = () => {
  // Belongs to the component that calls the hook, so opening the modal of one card leaves those of
  // the others closed.
  const [visible, setVisible] = useState(false);
  return {
    modalComponent: (
      <Modal visible={visible} testID="analytics-update-modal" onClose={() => setVisible(false)}>
        <MetricsModal />
      </Modal>
    ),
    // Setting true rather than toggling means that a second press while the modal is open changes
    // nothing.
    onShowModal: () => setVisible(true),
  };
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: spacing.mvs4 },
  row: { width: '100%', gap: spacing.mvs4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.ms8 },
});
