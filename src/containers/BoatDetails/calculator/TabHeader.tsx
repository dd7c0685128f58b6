/*
 * Draws a row of tabs and reports presses, without state of its own: the owner passes the active
 * tab in and must store what setActiveTab hands over before the highlight moves.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { legacyColors, radius } from '@/theme';

import { palette } from './palette';

/** The tabs in their order, by their labels. */
export enum TabOptions {
  /**
   * Values must be distinct strings, as each is both the label drawn and the React key.
   */
  MonthlyPayment = 'Monthly Payment',
  TotalLoanAmount = 'Total Loan Amount',
}

interface Props {
  activeTab: TabOptions;
  setActiveTab: (tab: TabOptions) => void;
}

/**
 * Object.values keeps the declared order, so index 0 is the left tab with rounded left corners;
 * what follows gets rounded right corners, which suits a row of two.
 */
export const TabHeader = ({ activeTab, setActiveTab }: Props) => (
  <View role="tablist" style={styles.row}>
    {Object.values(TabOptions).map((label, index) => {
      const isActive = label === activeTab;
      return (
        <Pressable
          key={label}
          role="tab"
          aria-selected={isActive}
          onPress={() => setActiveTab(label)}
          style={({ pressed }) => [
            styles.tab,
            index === 0 ? styles.first : styles.last,
            isActive && styles.activeTab,
            pressed && { opacity: 0.6 },
          ]}
        >
          <Text numberOfLines={1} style={[styles.label, isActive && styles.activeLabel]}>
            {label}
          </Text>
        </Pressable>
      );
    })}
  </View>
);

/**
 * flex: 1 gives the tabs equal widths. activeTab comes after tab in the style array, so its border
 * colour wins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginBottom: 20 },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 4,
    borderWidth: 1,
    borderColor: legacyColors.border,
  },
  first: { borderTopLeftRadius: radius.md, borderBottomLeftRadius: radius.md },
  last: { borderTopRightRadius: radius.md, borderBottomRightRadius: radius.md },
  activeTab: { backgroundColor: palette.lightBlue, borderColor: palette.blue },
  label: {
    fontFamily: legacyColors.title.family,
    fontSize: 15,
    lineHeight: 20,
    color: legacyColors.color.gray5,
  },
  activeLabel: { fontWeight: '700', color: palette.darkBlue },
});
