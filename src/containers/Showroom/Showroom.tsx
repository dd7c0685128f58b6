/// <reference types="expo/types" />
import type { ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';

import { PressShield } from '@/components/sheets/PressShield';
import { QueryProvider } from '@/queries/QueryProvider';
import { store } from '@/store';
import { AppThemeProvider, legacyColors, spacing, ThemedText } from '@/theme';

/** Every file in `sections` is a section, named like the file. */
const files = require.context('./sections', false, /\.tsx$/);
/**
 * Built once, when the module loads. The path "./Buttons.tsx" loses "./" and ".tsx" and becomes
 * "Buttons", the name a section is asked for by. Each file must have a component as its default
 * export, since that is what gets rendered.
 */
const sections = files.keys().map((path) => ({
  name: path.replace(/^\.\/|\.tsx$/g, ''),
  Section: files(path).default as ComponentType,
}));

/**
 * The wrappers supply theme, store and queries, so a section can use hooks such as useAppSelector
 * and useFacets without any setup. PressShield stands after the ScrollView, inside the same
 * providers, so it does not scroll with the sections.
 */
export default function Showroom({ section }: { section: string }) {
  // An empty name shows all sections. Otherwise the match is exact, including case: "buttons"
  // finds nothing and leaves the message below.
  const shown = sections.filter(({ name }) => !section || name === section);
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={styles.page}>
        <AppThemeProvider>
          <StoreProvider store={store}>
            <QueryProvider>
              <ScrollView
                contentContainerStyle={styles.content}
                keyboardShouldPersistTaps="handled"
              >
                {shown.map(({ name, Section }) => (
                  <Section key={name} />
                ))}
                {shown.length === 0 && (
                  <ThemedText variant="bodyDefault">No such section.</ThemedText>
                )}
              </ScrollView>
              <PressShield />
            </QueryProvider>
          </StoreProvider>
        </AppThemeProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: legacyColors.card },
  content: { padding: spacing.md, gap: spacing.xl },
});
