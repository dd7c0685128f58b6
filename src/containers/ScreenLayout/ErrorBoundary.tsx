/*
 * Catches what its children throw while rendering, shows a message with a retry button in their
 * place and reports the error. A retry resets the query cache before it clears the flag, so the
 * children mount anew without the data they failed on.
 */
import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { Text } from '@/components/texts/Text';
import { crashReports } from '@/platform/crashReports';
import { queryClient } from '@/queries/QueryProvider';
import { legacyColors } from '@/theme';

/** Takes the place of what could not be drawn. */
export class ErrorBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    // A report that fails is dropped, so it cannot become an unhandled rejection on top of the
    // first error.
    crashReports.recordError(error, 'Error while drawing').catch(() => {});
  }

  /**
   * An arrow field keeps `this` when passed as a handler.
   */
  tryAgain = () => {
    // Rendering the same cached data would throw again.
    void queryClient.resetQueries();
    this.setState({ hasFailed: false });
  };

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <View testID="error_boundary" style={styles.page}>
        <Text role="alert" style={styles.text}>
          Sorry, something went wrong.
        </Text>
        <TapButton text="Try again" handlePress={this.tryAgain} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: legacyColors.card,
  },
  text: { fontSize: 17, lineHeight: 24, textAlign: 'center' },
});
