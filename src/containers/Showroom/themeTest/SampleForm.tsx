/*
 * Draws a small profile form with an icon heading and two labelled text fields. Each Field keeps
 * its text in its own state, so typing in one leaves the other alone, and the text is gone once
 * the form is unmounted.
 */
import { useState } from 'react';
import { TextInput, View } from 'react-native';

import { ThemedIcon } from '@/components/icons/ThemedIcon';
import { ThemedText, useStyles, useTheme } from '@/theme';

import { Sample } from './Sample';
import { createStyles } from './themeTestStyles';

/**
 * The label is used twice: the visible caption is a separate text, so the input needs its own
 * accessibility label to be announced by name.
 */
const Field = ({ label, placeholder }: { label: string; placeholder: string }) => {
  const [text, setText] = useState('');
  const styles = useStyles(createStyles);
  const { colors } = useTheme();
  return (
    <Sample caption={label}>
      <TextInput
        accessibilityLabel={label}
        value={text}
        onChangeText={setText}
        placeholder={placeholder}
        placeholderTextColor={colors.input.placeholderText}
        style={styles.input}
      />
    </Sample>
  );
};

export const SampleForm = () => {
  const styles = useStyles(createStyles);
  return (
    <>
      <View style={styles.profile}>
        <ThemedIcon token="m" />
        <ThemedText variant="ctaHeadline">Profile</ThemedText>
      </View>
      <Field label="First name" placeholder="Grace" />
      <Field label="Last name" placeholder="Hopper" />
    </>
  );
};
