/*
 * Draws a transparent bar over the boat page, with a back button on the left and the share and
 * like buttons on the right. The back button works from the start, while a shimmer holds the place
 * of the others until the boat is there. `handlePressShare` goes to `ShareButton` as it comes,
 * missing or not.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';

import { Like } from '@/components/boats/Like';
import { icons } from '@/components/icons';
import { WrappedShimmerPlaceholder } from '@/components/layout/WrappedShimmerPlaceholder';
import { legacyColors } from '@/theme';
import type { NormalizedBoatDetails } from '@/utils/boats/details';

import { darkShimmerColors } from './constants';
import { ShareButton } from './ShareButton';
import { TopBar } from './TopBar';

/**
 * Kept outside the component so that the placeholder gets the same object in each render.
 */
const SHIMMER_CONTAINER = { testID: 'boat_details_loading_navbar' };

interface Props {
  /**
   * Its absence is what brings up the shimmer.
   */
  normalizedBoat?: NormalizedBoatDetails;
  /** Missing as long as there is no address to share. */
  handlePressShare?: () => void;
}

export const BoatDetailsNavBar = ({ normalizedBoat, handlePressShare }: Props) => {
  const navigation = useNavigation();

  return (
    <TopBar
      isOverlayed
      color="transparent"
      renderLeft={() => (
        <Pressable
          testID="back_button"
          role="button"
          accessibilityLabel="Back"
          hitSlop={8}
          onPress={navigation.goBack}
          style={[styles.pill, styles.back]}
        >
          <icons.ChevronLeftIcon color={legacyColors.toolbarButton} />
        </Pressable>
      )}
      renderRight={() =>
        normalizedBoat ? (
          <View style={[styles.pill, styles.actions]}>
            <ShareButton hitSlop={14} onPress={handlePressShare}>
              <icons.ShareBoatIcon size={20} color="black" />
            </ShareButton>
            <Like boat={normalizedBoat} likeIterationLabel="like_button" isNavBar isLargerHeart />
          </View>
        ) : (
          <WrappedShimmerPlaceholder
            width={60}
            height={23}
            shimmerStyle={styles.loading}
            shimmerColors={darkShimmerColors}
            shimmerContainerProps={SHIMMER_CONTAINER}
          />
        )
      }
    />
  );
};

/**
 * The radius of 18 is half the height of 36, which gives `pill` round ends; with the width of 36
 * from `back` it becomes a circle.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 36,
    borderRadius: 18,
    backgroundColor: legacyColors.boatDetailsNavBarButtonBackground,
  },
  back: { width: 36 },
  loading: { borderRadius: 12 },
  actions: { width: 108, gap: 28 },
});
