import { StyleSheet, View } from 'react-native';

import { ScreenLayout } from '@/containers/ScreenLayout/ScreenLayout';
import { Pill } from '@/shared/components/buttons/Pill';
import { PillBar } from '@/shared/components/buttons/PillBar';
import { Header } from '@/shared/components/layout/Header';
import { Title } from '@/shared/components/texts/Title';
import { Systems } from '@/shared/constants/units';
import { updateSettings } from '@/shared/slices/settings';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useStyles, type Theme } from '@/theme';

const LABELS = { Imperial: 'Imperial', ImperialUK: 'UK', Metric: 'Metric' } as const;

/** In which units the app shows boats. */
export const SettingsScreen = () => {
  const dispatch = useAppDispatch();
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

const createStyles = ({ colors, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1 },
    bar: { margin: spacing.s12 },
    activePill: { backgroundColor: colors.selector.surface.selected },
    activeText: { color: colors.selector.text.selected, fontWeight: '700' },
  });
