/*
 * Renders a "Show Modal" control and the two-part window it opens, coloured for success or
 * failure. The props are read once, at mount, and `isVisible` is the only state that changes
 * afterwards: the control sets it and the button in the window clears it.
 */
import { useState } from 'react';
import { Modal, StyleSheet, TouchableOpacity, View } from 'react-native';

import { Text } from '../texts/Text';

interface Props {
  header: string;
  message: string;
  closeFunc: () => void;
  isSuccess: boolean;
  buttonText: string;
}

/**
 * Also the colour of the button's label in both palettes, so each `button` colour has to contrast
 * with it.
 */
const LIGHT = '#FBFCFD';
const GREEN = '#2ABB9B';
const RED = '#F34F52';

/**
 * Here the upper half is the coloured one and the lower half is light, so the green button stands
 * out without help from its frame.
 */
const success = {
  upper: GREEN,
  header: LIGHT,
  lower: LIGHT,
  message: '#808080',
  button: GREEN,
  frame: GREEN,
};
/**
 * The halves swap roles: light above, red below. The button is as red as the half it lies on, so
 * only the light frame shows its outline.
 */
const failure = {
  upper: LIGHT,
  header: RED,
  lower: RED,
  message: LIGHT,
  button: RED,
  frame: LIGHT,
};

/** A result in a window of its own, with the control that opens it. */
export const ErrorModal = (props: Props) => {
  // The window keeps the texts it was made with.
  const [{ header, message, closeFunc, isSuccess, buttonText }] = useState(props);
  // Starts closed, so mounting the component shows just the control.
  const [isVisible, setVisible] = useState(false);
  // `isSuccess` comes from the kept props, so a later change of that prop does not recolour the
  // window. To show another result, mount the component anew, for example with a different `key`.
  const colors = isSuccess ? success : failure;

  return (
    <View style={styles.place}>
      <Modal transparent animationType="slide" visible={isVisible} onRequestClose={closeFunc}>
        <View style={styles.window}>
          <View style={[styles.half, styles.upper, { backgroundColor: colors.upper }]}>
            <Text style={[styles.header, { color: colors.header }]}>{header}</Text>
          </View>
          <View style={[styles.half, styles.lower, { backgroundColor: colors.lower }]}>
            <Text style={[styles.message, { color: colors.message }]}>{message}</Text>
            <TouchableOpacity
              testID="visibility_toggle"
              accessibilityRole="button"
              onPress={() => setVisible(false)}
              style={[styles.button, { backgroundColor: colors.button, borderColor: colors.frame }]}
            >
              <Text style={styles.buttonText}>{buttonText}</Text>
            </TouchableOpacity>
          </View>
        </View>
      </Modal>
      <TouchableOpacity
        testID="show_modal"
        accessibilityRole="button"
        onPress={() => setVisible(true)}
      >
        <Text>Show Modal</Text>
      </TouchableOpacity>
    </View>
  );
};

/**
 * The halves touch and round only their outer corners, which makes them look like one card. At 45%
 * each they fill 90% of the height, and centring splits the rest above and below.
 */
const styles = StyleSheet.create({
  place: { marginTop: 22 },
  window: { flex: 1, justifyContent: 'center', padding: 25 },
  half: {
    height: '45%',
    alignSelf: 'stretch',
    alignItems: 'center',
    justifyContent: 'center',
    elevation: 10,
  },
  upper: { borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  lower: { borderBottomLeftRadius: 10, borderBottomRightRadius: 10 },
  header: { fontSize: 36, textAlign: 'center' },
  message: { paddingHorizontal: 10, fontSize: 18, textAlign: 'center' },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    marginTop: 20,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 10,
  },
  buttonText: { color: LIGHT, fontSize: 18, textAlign: 'center' },
});
