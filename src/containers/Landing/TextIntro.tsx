/*
 * Shows the panel's title as a heading, followed by three subtitle lines.
 */
import { StyleSheet, Text, View } from 'react-native';

import { LANDING_SCREEN_LABELS } from '@/shared/constants/texts';
import { legacyColors } from '@/theme';

const { TITLE, SUBTITLE_1, SUBTITLE_2, SUBTITLE_3 } = LANDING_SCREEN_LABELS;

/**
 * The subtitles are their own React keys, so two equal texts would clash.
 */
export const TextIntro = () => (
  <View style={styles.intro}>
    <Text role="heading" style={styles.title}>
      {TITLE}
    </Text>
    {[SUBTITLE_1, SUBTITLE_2, SUBTITLE_3].map((line) => (
      <Text key={line} style={styles.line}>
        {line}
      </Text>
    ))}
  </View>
);

/**
 * Holds the colour and font common to title and lines; sizes and spacing are set separately.
 */
const text = { color: legacyColors.grey, fontFamily: legacyColors.font.primaryDisplayFont };
const styles = StyleSheet.create({
  intro: { alignSelf: 'stretch', gap: 4 },
  title: { ...text, marginBottom: 4, fontSize: 20, fontWeight: '700' },
  line: { ...text, paddingLeft: 10, fontSize: 16 },
});
