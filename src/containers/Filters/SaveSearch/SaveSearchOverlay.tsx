/*
 * Asks for a name in a bottom sheet and hands it to the parent, which does the saving and reports
 * a failure back through errors and message. The typed name is the only state kept here; the
 * sheet's button and the keyboard's done key both end in the same save function.
 */
import { useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';

import { BottomTabOverlay } from '@/shared/components/BottomTabOverlay';
import { Errors } from '@/shared/components/Errors';
import { useStyles, type Theme } from '@/theme';

interface Props {
  onSave: (name: string) => void;
  onHide: () => void;
  errors: boolean;
  message: string;
}

export const SaveSearchOverlay = ({ onSave, onHide, errors, message }: Props) => {
  const styles = useStyles(createStyles);
  const [name, setName] = useState('');
  // The name goes out exactly as typed, so onSave can also receive an empty string. The sheet does
  // not hide itself afterwards: the submit behavior "submit" keeps the focus in the box, and the
  // name can be corrected when an error shows.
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
        <TextInput
          id="Name"
          testID="name_input"
          accessibilityLabel="Search name"
          value={name}
          onChangeText={setName}
          placeholder="Enter Search Name"
          placeholderTextColor={styles.placeholder.color}
          autoFocus
          returnKeyType="done"
          onSubmitEditing={save}
          submitBehavior="submit"
          style={styles.input}
        />
      </View>
    </BottomTabOverlay>
  );
};

/**
 * The placeholder entry is never applied as a style. The input takes its placeholder color as a
 * separate prop, so only the color is read from it.
 */
const createStyles = ({ colors, typography, radius, spacing, borderWidth }: Theme) =>
  StyleSheet.create({
    card: { gap: spacing.sm, paddingHorizontal: spacing.md },
    input: {
      height: 48,
      paddingHorizontal: spacing.s12,
      paddingVertical: 0,
      borderWidth: borderWidth.sm,
      borderColor: colors.input.fieldBorder.default,
      borderRadius: radius.md,
      fontFamily: typography.fontFamilies.text,
      fontSize: 16,
      color: colors.input.fieldText,
    },
    placeholder: { color: colors.basic.text.tertiary },
  });
