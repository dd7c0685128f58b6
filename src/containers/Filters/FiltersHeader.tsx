/*
 * Builds the top bar of the filter screens and the two headers made from it. FiltersHeader
 * supplies the bar, and its attached parts fill it: an action on either side, an action's text and
 * the title. SearchHeader closes or resets the search, while SavedSearchHeader only goes back;
 * both take their title and handlers from the filter context, so they must be rendered within it.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { icons } from '@/components/icons';
import { Text } from '@/components/texts/Text';
import { useStyles, type Theme } from '@/theme';

import { useAfterTyping } from './sliders/typing';
import { useFilterContext } from './state/FilterContext';

type ActionProps = PropsWithChildren<{
  testID?: string;
  onPress: () => void;
  accessibilityLabel?: string;
}>;

/** The bar at the top of a filter screen: an action at each end, the title between them. */
export const FiltersHeader = ({ children }: PropsWithChildren) => (
  <View style={useStyles(createStyles).bar}>{children}</View>
);

/**
 * Shared by both ends of the bar. The children arrive with the other props in the spread, and
 * style comes last so that it decides the position.
 */
const Action = ({ side, ...action }: ActionProps & { side: 'left' | 'right' }) => {
  const styles = useStyles(createStyles);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...action}
      style={[styles.action, styles[side]]}
    />
  );
};

// The testID stands before the spread and is only a default, which SearchHeader replaces with its
// own. The side stands after it and is fixed.
FiltersHeader.LeftAction = function LeftAction(action: ActionProps) {
  return <Action testID="HeaderLeftAction" {...action} side="left" />;
};

FiltersHeader.RightAction = function RightAction(action: ActionProps) {
  return <Action testID="HeaderRightAction" {...action} side="right" />;
};

// Enlarged system fonts scale this text by 1.5 at most, as the action around it has a fixed width
// and height.
FiltersHeader.ActionText = function ActionText({ text }: { text: string }) {
  return (
    <Text maxFontSizeMultiplier={1.5} style={useStyles(createStyles).actionText}>
      {text}
    </Text>
  );
};

// Stays on one line, because the bar's height is fixed.
FiltersHeader.Title = function HeaderTitle({ text }: { text: string }) {
  return (
    <Text role="heading" numberOfLines={1} style={useStyles(createStyles).title}>
      {text}
    </Text>
  );
};

const RESET_BUTTON_LABEL = 'Reset';

/** Header of the filters screen. */
export const SearchHeader = () => {
  // The edited params are passed to handleBack on closing, so it gets the state of the latest
  // render.
  const { title, currentQueryParams, handleBack, resetSearch } = useFilterContext();
  return (
    <FiltersHeader>
      <FiltersHeader.LeftAction
        testID="back_button"
        accessibilityLabel="Close"
        onPress={() => handleBack(currentQueryParams)}
      >
        <icons.CloseButtonIcon size={14} testID="icon" />
      </FiltersHeader.LeftAction>
      <FiltersHeader.Title text={title} />
      <FiltersHeader.RightAction testID="reset_button" onPress={resetSearch}>
        <FiltersHeader.ActionText text={RESET_BUTTON_LABEL} />
      </FiltersHeader.RightAction>
    </FiltersHeader>
  );
};

/** Header while a saved search is edited. */
export const SavedSearchHeader = () => {
  const { title, currentQueryParams, handleBack } = useFilterContext();
  // Going back is routed through useAfterTyping here, unlike in SearchHeader, which calls
  // handleBack directly.
  const back = useAfterTyping(() => handleBack(currentQueryParams));
  return (
    <FiltersHeader>
      <FiltersHeader.LeftAction testID="back_arrow_button" accessibilityLabel="Back" onPress={back}>
        <icons.BackButtonIcon size={20} testID="icon" />
      </FiltersHeader.LeftAction>
      <FiltersHeader.Title text={title} />
    </FiltersHeader>
  );
};

/**
 * The actions are positioned absolutely and take no room in the row, so the title keeps the same
 * width free on both sides. In a bar 360 wide it gets 360 - 2 × 100 = 160. Change both together
 * through this constant, or a long title runs under the actions.
 */
const ACTION_WIDTH = 100;

/**
 * The zIndex keeps the bar, and with it the shadow, above the content that follows it. Top and
 * bottom of 0 stretch an action over the full height of 50, which enlarges the area to press.
 */
const createStyles = ({ colors, typography, spacing }: Theme) =>
  StyleSheet.create({
    bar: {
      zIndex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: 50,
      backgroundColor: colors.basic.surface.primary,
      boxShadow: '0 2px 4px rgba(0, 0, 0, 0.15)',
    },
    action: {
      position: 'absolute',
      top: 0,
      bottom: 0,
      width: ACTION_WIDTH,
      justifyContent: 'center',
      paddingHorizontal: spacing.md,
    },
    left: { left: 0, alignItems: 'flex-start' },
    right: { right: 0, alignItems: 'flex-end' },
    actionText: {
      ...typography.bodyDefault,
      textAlign: 'right',
      color: colors.link.text.default,
    },
    title: {
      ...typography.pageTitle,
      marginHorizontal: ACTION_WIDTH,
      color: colors.basic.text.primary,
    },
  });
