/*
 * Asks for a search name and passes it to `onSave`, from the button as well as from the keyboard's
 * submit key. It keeps nothing but the typed text: checking the name, saving and hiding after a
 * save are up to the caller, which also controls the error message.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Errors } from '@/shared/components/messages/Errors';
import { BottomTabOverlay } from '@/shared/components/sheets/BottomTabOverlay';
import { spacing } from '@/theme';

import { SearchNameInput } from './SearchNameInput';

interface Props {
  /**
   * Receives the text exactly as typed, neither trimmed nor checked for being empty.
   */
  onSave: (name: string) => void;
  onHide: () => void;
  /**
   * Decides whether `message` is shown.
   */
  errors: boolean;
  message: string;
}

export const SaveSearchOverlay = ({ onSave, onHide, errors, message }: Props) => {
  const [name, setName] = useState('');
  const save = () => onSave(name);

  return (
    <BottomTabOverlay
      headerTitle="Save My Search"
      onPressHeaderAction={onHide}
      applyButtonTitle="Save Search"
      onPressApply={save}
    >
      <View testID="save_search_card" style={styles.card}>
        <Errors show={errors} message={message} />
        <SearchNameInput
          id="Name"
          testID="name_input"
          value={name}
          onChangeText={setName}
          placeholder="Enter Search Name"
          autoFocus
          onSubmitEditing={save}
          submitBehavior="submit"
        />
      </View>
    </BottomTabOverlay>
  );
};

const styles = StyleSheet.create({ card: { gap: spacing.sm, paddingHorizontal: spacing.md } });
