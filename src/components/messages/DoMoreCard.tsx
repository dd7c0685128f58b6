/*
 * Shows a card with fixed texts and one button, whose press calls the `promptGuestSignup` action
 * with `true`. It takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { TapButton } from '@/components/buttons/TapButton';
import { ShadowCard } from '@/components/layout/ShadowCard';
import { DO_MORE_CARD_LABELS } from '@/constants/texts';
import { useActions } from '@/store/hooks';
import { promptGuestSignup } from '@/store/slices/app/actions';

const { HEADER_TEXT, BODY_TEXT, BUTTON_TEXT } = DO_MORE_CARD_LABELS;

/** Invites a guest to sign in. */
export const DoMoreCard = () => {
  // Called through an arrow function below, so that the action gets `true` and not the press
  // event.
  const promptSignup = useActions(promptGuestSignup);
  return (
    <View style={styles.page}>
      <ShadowCard
        header={HEADER_TEXT}
        text={BODY_TEXT}
        shadowEnabled
        centralizeHeader
        centralizeText
      >
        <TapButton
          testID="do-more-card-tap-button"
          text={BUTTON_TEXT}
          handlePress={() => promptSignup(true)}
          style={styles.button}
        />
      </ShadowCard>
    </View>
  );
};

/**
 * The page fills the space its parent gives it, and the card starts at its top.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 15.5, paddingTop: 24 },
  button: { marginTop: 24 },
});
