import { StyleSheet } from 'react-native';

import { ErrorButton } from './ErrorButton';

interface Props {
  what: 'Boats' | 'Messages' | 'Searches';
  retry: () => unknown;
}

/** Stands in a tab whose list could not be loaded. */
export const LoadFailure = ({ what, retry }: Props) => (
  <ErrorButton
    message={`Trouble Loading Your ${what}.`}
    actionText="Try Again?"
    handlePress={() => void retry()}
    style={styles.button}
  />
);

const styles = StyleSheet.create({ button: { marginTop: 24 } });
