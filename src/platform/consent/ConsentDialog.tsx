/*
 * Asks the user to consent to the purposes for which data is used. It opens either with the
 * switches shown or with a short text whose first button reveals them. Choices collect in local
 * state and reach the owner only through `onSave`; the dialog does not close itself.
 */
import { useState } from 'react';
import { Modal, Pressable, StyleSheet, Switch, Text, View, type SwitchProps } from 'react-native';

import { everyPurpose, PURPOSES } from './status';
import type { Purposes } from './types';

/** `activeThumbColor` exists only in the browser and is missing from React Native's types. */
const BLUE = { activeThumbColor: '#2566B0', trackColor: { true: '#A8C1DF' } } as SwitchProps;

interface Props {
  title: string;
  purposes: Purposes;
  /** Whether the dialog opens with the switches for the purposes already shown. */
  hasChoices: boolean;
  /**
   * Receives the switches' state after Save, or every purpose enabled after "Agree to all",
   * whatever the switches say.
   */
  onSave: (purposes: Purposes) => void;
  /**
   * Reached only through the modal's close request, such as Android's back key. Changes made with
   * the switches are then not passed on.
   */
  onClose: () => void;
}

export const ConsentDialog = ({ title, purposes, hasChoices, onSave, onClose }: Props) => {
  // A working copy, taken on mount: later changes of `purposes` do not reach an open dialog. Each
  // switch replaces only its own entry. A purpose without an entry shows as off and, if left
  // untouched, is still absent from what Save passes on.
  const [chosen, setChosen] = useState(purposes);
  // Also read on mount only. While false, the first button reads "Choose" and just opens the
  // switches; once true it reads "Save", and nothing sets it back.
  const [isOpen, setOpen] = useState(hasChoices);

  return (
    <Modal transparent animationType="fade" onRequestClose={onClose}>
      <View style={styles.page}>
        <View style={styles.dialog} role="dialog" aria-label={title}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.text}>
            With your consent we use data from your device for the purposes below. You can change
            your choice at any time in your account.
          </Text>
          {isOpen &&
            Object.entries(PURPOSES).map(([id, label]) => (
              <View key={id} style={styles.purpose}>
                <Text style={styles.label}>{label}</Text>
                <Switch
                  {...BLUE}
                  aria-label={label}
                  value={chosen[id]?.enabled ?? false}
                  onValueChange={(enabled) => setChosen({ ...chosen, [id]: { enabled } })}
                />
              </View>
            ))}
          <View style={styles.buttons}>
            <Pressable
              role="button"
              style={styles.button}
              onPress={() => (isOpen ? onSave(chosen) : setOpen(true))}
            >
              <Text style={styles.buttonText}>{isOpen ? 'Save' : 'Choose'}</Text>
            </Pressable>
            <Pressable
              role="button"
              style={[styles.button, styles.main]}
              onPress={() => onSave(everyPurpose(true))}
            >
              <Text style={[styles.buttonText, styles.mainText]}>Agree to all</Text>
            </Pressable>
          </View>
        </View>
      </View>
    </Modal>
  );
};

/**
 * Both buttons have `flex: 1` and share the row equally: in a window 360 wide the dialog is 320,
 * its content 272, and each button (272 - 12) / 2 = 130. `main` and `mainText` work only when
 * listed after the base styles, whose colours they override.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'center',
    padding: 20,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  dialog: { gap: 16, padding: 24, borderRadius: 16, backgroundColor: '#FFFFFF' },
  title: {
    fontFamily: 'Roboto',
    fontWeight: '500',
    fontSize: 20,
    lineHeight: 26,
    color: '#1B2733',
  },
  text: { fontFamily: 'Roboto', fontSize: 14, lineHeight: 20, color: '#3E4C59' },
  purpose: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  label: { flex: 1, fontFamily: 'Roboto', fontSize: 16, color: '#1B2733' },
  buttons: { flexDirection: 'row', gap: 12 },
  button: {
    flex: 1,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#2566B0',
    borderRadius: 8,
  },
  main: { backgroundColor: '#2566B0' },
  buttonText: { fontFamily: 'Roboto', fontWeight: '500', fontSize: 16, color: '#2566B0' },
  mainText: { color: '#FFFFFF' },
});
