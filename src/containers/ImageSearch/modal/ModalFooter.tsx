import RefreshCw from 'lucide-react-native/icons/refresh-cw';
import { StyleSheet, View } from 'react-native';

import { ActionButtons, ActionLabels } from './ActionButtons';
import { ModalState } from './modalState';

interface Props {
  currentState: ModalState;
  handleSubmit: () => void;
  handleTryAnother: () => void;
  handleTryAgain: () => void;
}

const Buttons = ({ currentState, handleSubmit, handleTryAnother, handleTryAgain }: Props) => {
  switch (currentState) {
    case ModalState.ASSET_LOADED:
      return <ActionButtons onPrimaryAction={handleSubmit} onSecondaryAction={handleTryAnother} />;
    case ModalState.ERROR:
      return (
        <ActionButtons
          primaryActionLabel={ActionLabels.TRY_ANOTHER}
          primaryActionIcon={RefreshCw}
          onPrimaryAction={handleTryAnother}
          secondaryActionLabel={null}
        />
      );
    case ModalState.NOT_RECOGNIZED:
      return (
        <ActionButtons
          primaryActionLabel={ActionLabels.TRY_AGAIN}
          primaryActionIcon={RefreshCw}
          onPrimaryAction={handleTryAgain}
          secondaryActionLabel={null}
        />
      );
    default:
      return null;
  }
};

export const ModalFooter = (props: Props) => (
  <View testID="image-recognition-modal-footer" style={styles.footer}>
    <Buttons {...props} />
  </View>
);

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: 16, minHeight: 24, padding: 16 },
});
