import { useState, type ComponentProps, type ComponentRef } from 'react';
import { StyleSheet, Text as PlainText } from 'react-native';

import { fonts, legacyColors } from '@/theme';

/** A piece inside a text: it looks like its surroundings, apart from its own style. */
export const TextSpan = PlainText;

type Props = ComponentProps<typeof PlainText>;

/** Starts empty: Android announces a live text when it changes, not when it appears. */
const LiveText = ({ children, ...text }: Props) => {
  const [view, setView] = useState<ComponentRef<typeof PlainText> | null>(null);
  return (
    <PlainText {...text} ref={setView}>
      {view && children}
    </PlainText>
  );
};

/** The text of every screen: the app's font and colour are set here. */
export const Text = ({ style, ...text }: Props) => {
  const Frame = text.accessibilityLiveRegion ? LiveText : PlainText;
  return <Frame {...text} style={[styles.text, style]} />;
};

const styles = StyleSheet.create({
  text: { color: legacyColors.color.text, fontFamily: fonts.primary },
});
