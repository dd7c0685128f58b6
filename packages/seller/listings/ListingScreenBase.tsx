/*
 * Lays out the owner's listings as a scrolling list of cards with a support button fixed below it.
 * While loading, the list gets one placeholder item instead of the data, which also keeps the
 * empty banner away, since FlatList shows that only for an empty list. Props that the screen does
 * not use itself are gathered as actions and handed unchanged to every card.
 */
import { FlatList, StyleSheet, View, type FlatListProps } from 'react-native';

import { Button } from '../kit/Button';
import { Icon } from '../kit/Icon';
import { icons } from '../kit/icons';
import { primaryTheme } from '../theme';
import { EmptyListingBanner } from './EmptyListingBanner';
import { ListingCard, type ListingCardActions } from './ListingCard';
import { ACTIVE, type ListingCardItem } from './types';

const { colors, sizes } = primaryTheme;
const { spacing } = sizes;

/** Stands in for the listings while they load. */
const emptyData: readonly ListingCardItem[] = [
  {
    isLoading: true,
    id: '',
    status: ACTIVE,
    title: '',
    price: '',
    location: '',
    sellerName: '',
    tier: '',
  },
];

/**
 * Extends the card's actions, so a new action added there reaches the cards through the rest props
 * without a change in this component.
 */
interface Props extends ListingCardActions {
  /**
   * Ignored while isLoading is true, even if it already holds listings. Each id must be unique, as
   * it is the key of its row.
   */
  listingData: readonly ListingCardItem[];
  /** The listings have not arrived yet; a placeholder card is shown. */
  isLoading: boolean;
  /**
   * Spread last onto the FlatList, so whatever is given here replaces the screen's own setting. A
   * contentContainerStyle, for instance, takes the place of the list's gap and padding rather than
   * adding to them.
   */
  listProps?: Partial<FlatListProps<ListingCardItem>>;
  onSupportPress: () => void;
  /**
   * Goes to the empty banner only; the cards do not receive it.
   */
  onCreateListingPress?: () => void;
}

/** The owner's listings, or an invitation to sell. */
export const ListingScreenBase = ({
  listingData,
  isLoading,
  listProps,
  onSupportPress,
  onCreateListingPress,
  ...actions
}: Props) => (
  <View style={styles.screen}>
    <FlatList
      data={isLoading ? emptyData : listingData}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => <ListingCard {...actions} item={item} />}
      ListEmptyComponent={
        <EmptyListingBanner
          containerStyle={styles.banner}
          onCreateListingPress={onCreateListingPress}
        />
      }
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
      {...listProps}
    />
    <View style={styles.support}>
      <Button
        variant="primary"
        text="FAQ & Support"
        iconLeft={<Icon icon={icons.CircleQuestionMark} size={20} color={colors.surface.primary} />}
        textProps={{ style: styles.supportText }}
        onPress={onSupportPress}
      />
    </View>
  </View>
);

/**
 * The list pads its content itself, so the banner is given no top or side padding of its own.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  list: {
    gap: spacing.s16,
    paddingVertical: spacing.mvs16,
    paddingHorizontal: spacing.ms16,
  },
  banner: { paddingTop: 0, paddingHorizontal: 0 },
  support: { paddingHorizontal: spacing.ms16, paddingVertical: spacing.mvs8 },
  supportText: { marginLeft: spacing.ms8 },
});
