/*
 * Lets the user choose the system of measurement, with one pill for each entry of `Systems`. A
 * press dispatches the whole system object, and the highlighted pill follows the system name read
 * from the store, so the screen keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';

import { Pill } from '@/components/buttons/Pill';
import { PillBar } from '@/components/buttons/PillBar';
import { Header } from '@/components/layout/Header';
import { Title } from '@/components/texts/Title';
import { Systems } from '@/constants/units';
import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateSettings } from '@/store/slices/settings';
import { useStyles, type Theme } from '@/theme';

/**
 * Looked up by the `system` of each entry, so a new system needs a label here as well. Only the UK
 * label differs from its key.
 */
const LABELS = { Imperial: 'Imperial', ImperialUK: 'UK', Metric: 'Metric' } as const;

/** In which units the app shows boats. */
export const SettingsScreen = () => {
  const dispatch = useAppDispatch();
  // Selects the name alone, which is enough to compare with each pill.
  const current = useAppSelector(({ settings }) => settings.settings.system);
  const styles = useStyles(createStyles);
  return (
    <ScreenLayout>
      <View testID="settings-screen-container" style={styles.page}>
        <Header title="Settings" capitaliseTitle={false} atStart={false} />
        <Title title="System of measurement" />
        <PillBar
          activePillContainerStyle={styles.activePill}
          activePillTextStyle={styles.activeText}
          extraStyles={styles.bar}
        >
          {Object.values(Systems).map((units) => (
            <Pill
              key={units.system}
              label={LABELS[units.system]}
              active={units.system === current}
              onPress={() => void dispatch(updateSettings(units))}
            />
          ))}
        </PillBar>
      </View>
    </ScreenLayout>
  );
};

/**
 * A function and not a fixed sheet, because the spacing and the selected pill's colours come from
 * the theme it is given.
 */
const createStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    bar: { margin: spacing.s12 },
    activePill: { backgroundColor: colors.selector.surface.selected },
    activeText: { color: colors.selector.text.selected, fontWeight: '700' },
  });
