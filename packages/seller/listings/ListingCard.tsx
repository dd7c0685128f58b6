/*
 * Draws one listing as a card and turns presses on it into callbacks that carry the listing's id.
 * The item is spread into the header, the body and the figures, while the card itself decides from
 * status and isLoading which presses are open. The explanation of the figures lives in a hook:
 * CardAnalytics gets the opener, and the modal element is rendered at the end of the card. Pending
 * changes add a footer whose icon explains the delay through showAlert.
 */
import { StyleSheet, View } from 'react-native';

import type { SellerDevice } from '../device';
import { Button } from '../kit/Button';
import { createTestId } from '../kit/functions';
import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import { Pressable } from '../kit/Pressable';
import { Text } from '../kit/Text';
import { primaryTheme } from '../theme';
import { CardAnalytics } from './CardAnalytics';
import { CardBody } from './CardBody';
import { CardHeader } from './CardHeader';
import { ACTIVE, INACTIVE, type ListingCardItem } from './types';
import { useListingCardModal } from './useListingCardModal';

const { colors, sizes } = primaryTheme;
const { spacing, border } = sizes;

/**
 * What a card can ask of its screen. The press handlers are optional and are called with the id of
 * the listing; showAlert is required, because the pending footer calls it without a check.
 */
export interface ListingCardActions {
  onViewPress?: (id: string) => void;
  onEditPress?: (id: string) => void;
  onManagePress?: (id: string) => void;
  /** Fetches the listings and their figures again. */
  onRefresh?: () => void;
  showAlert: SellerDevice['showAlert'];
}

/**
 * The title serves twice, as the caption in the footer and as the heading of the alert, so a
 * change of wording shows in both.
 */
const PENDING = {
  title: 'Changes pending',
  message:
    'This listing has been edited recently. Changes typically take up to 30 minutes to appear on your listing.',
};

/**
 * Picks showAlert from the card's actions, so that its signature stays the one the device gives.
 */
interface FooterProps extends Pick<ListingCardActions, 'showAlert'> {
  testIDPrefix: string;
}

/**
 * Shown only while isPendingChanges is true. It takes the card's prefix rather than a finished
 * test id, since it builds two ids of its own. The icon is 12 wide and its hitSlop adds 18 on each
 * side, which makes a touch area of 48.
 */
const PendingFooter = ({ testIDPrefix, showAlert }: FooterProps) => {
  const explain = () =>
    showAlert(PENDING.title, PENDING.message, [{ text: 'Close' }], { cancelable: true });
  const testId = createTestId(testIDPrefix);
  return (
    <View testID={testId('footer')} style={styles.footer}>
      <Pressable
        testID={testId('pending-tooltip')}
        accessibilityLabel="About pending changes"
        hitSlop={18}
        onPress={explain}
      >
        <Icon icon={icons.Info} size={12} colorVariant="tertiary" />
      </Pressable>
      <Text.Caption variant="italic" color={colors.text.tertiary} style={styles.pending}>
        {PENDING.title}
      </Text.Caption>
    </View>
  );
};

/** One of the owner's listings: what buyers see, how it fares, and what can be done with it. */
export const ListingCard = ({
  item,
  onViewPress,
  onEditPress,
  onManagePress,
  onRefresh,
  showAlert,
}: ListingCardActions & { item: ListingCardItem }) => {
  // A missing isLoading counts as false, so real listings need not set it. A missing
  // isPendingChanges is falsy and leaves the footer out.
  const { id, status, isLoading = false, isPendingChanges } = item;
  // The id makes the prefix differ from card to card: for id "42" the root is "listing-card-42",
  // and the ids of its parts are built from that same prefix.
  const testIDPrefix = `listing-card-${id}`;
  const testId = createTestId(testIDPrefix);
  // The hook is called once per card, so each card holds its own open or closed state. Both
  // results are needed: without modalComponent in the tree below, onShowModal would change the
  // state and show nothing.
  const { modalComponent, onShowModal } = useListingCardModal();
  // Details open only for a listing that is loaded and active; "inactive" and any other status
  // word disable them. The loading test is needed as well, because the placeholder card of the
  // list has the status ACTIVE. The same placeholder therefore shows the Edit button too, but
  // disabled.
  const isViewDetailsDisabled = isLoading || status !== ACTIVE;
  // Shared by the image in the header and the body, so both lead to the same place. Without
  // onViewPress the press does nothing.
  const view = () => onViewPress?.(id);
  return (
    <View testID={testIDPrefix}>
      <CardHeader
        {...item}
        isViewDetailsDisabled={isViewDetailsDisabled}
        onImagePress={view}
        testID={testId('header')}
        imageTestID={testId('image')}
      />
      <View style={styles.content}>
        <Pressable testID={testId('view-details')} disabled={isViewDetailsDisabled} onPress={view}>
          <CardBody {...item} testIDPrefix={testIDPrefix} />
        </Pressable>
        <CardAnalytics
          {...item}
          testIDPrefix={testIDPrefix}
          onRefresh={onRefresh}
          onUpdateTooltipPress={onShowModal}
        />
        <View style={styles.actions}>
          <View testID={testId('manage')}>
            <Button.Link
              text={
                status === INACTIVE
                  ? 'Activate or Renew Your Listing'
                  : 'Deactivate, Renew or Upgrade Your Listing'
              }
              disabled={isLoading}
              hitSlop={{ top: 14, bottom: 14 }}
              iconRight={<Icon icon={icons.ArrowOut} colorVariant="secondary" />}
              textProps={{ underlined: true, style: styles.manage }}
              onPress={() => onManagePress?.(id)}
            />
          </View>
          {status === ACTIVE && (
            <View testID={testId('edit')}>
              <Button.Secondary
                text="Edit"
                disabled={isLoading}
                onPress={() => onEditPress?.(id)}
              />
            </View>
          )}
        </View>
        {isPendingChanges && <PendingFooter testIDPrefix={testIDPrefix} showAlert={showAlert} />}
      </View>
      {modalComponent}
    </View>
  );
};

/**
 * The content has a border all round but rounds only its lower corners, as the header sits
 * directly on top of it.
 */
const styles = StyleSheet.create({
  content: {
    paddingVertical: spacing.mvs8,
    paddingHorizontal: spacing.ms8,
    borderWidth: border.width.s1,
    borderColor: colors.border.secondary,
    borderBottomLeftRadius: border.radius.s8,
    borderBottomRightRadius: border.radius.s8,
    backgroundColor: colors.surface.primary,
  },
  actions: { gap: spacing.mvs16 },
  manage: { color: colors.text.secondary, marginRight: spacing.ms8, textAlign: 'center' },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.ms8,
    paddingTop: spacing.mvs8,
  },
  pending: { fontWeight: '500' },
});
