import { ActivityIndicator, StyleSheet, TouchableOpacity, type TextProps } from 'react-native';

import { Text } from '@/components/texts/Text';
import { useStyles, useTheme, type Theme } from '@/theme';

/** The text of the mark at the end of a picker's field. */
const IconText = ({ style, ...text }: TextProps) => {
  const styles = useStyles(createStyles);
  return <Text {...text} style={[styles.text, style]} />;
};

interface Props {
  loading?: boolean;
  loadingTestID?: string;
  /** Makes "Edit" a button of its own, for when pressing the field does not do the same. */
  onPress?: () => void;
}

/** "Edit", or a spinner while the options load. */
export const EditMark = ({ loading = false, loadingTestID, onPress }: Props) => {
  const { colors } = useTheme();
  if (loading) {
    return (
      <ActivityIndicator testID={loadingTestID} size="small" color={colors.link.text.default} />
    );
  }
  if (!onPress) return <IconText>Edit</IconText>;
  return (
    <TouchableOpacity accessibilityRole="button" hitSlop={15} onPress={onPress}>
      <IconText>Edit</IconText>
    </TouchableOpacity>
  );
};

const createStyles = ({ colors, typography }: Theme) =>
  StyleSheet.create({ text: { ...typography.smallDefault, color: colors.link.text.default } });
