/*
 * Draws pills: rounded labels for a status, a tag or an id, and a count with a label joined to it.
 * `PillBase` and `PillCover` work out colours and styles, then both render through `PillRow`,
 * which decides whether the pill can be pressed, and `PillLabel`, which shortens the text.
 * `PillStatus` and `PillID` are `PillBase` with a fixed variant.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type TextProps, type TextStyle, type ViewProps } from 'react-native';

import { colorTokens, primaryTheme } from '../theme';
import { hexToRgba } from './functions';
import { Pressable, type SellerPressableProps } from './Pressable';
import { Text } from './Text';

const { colors, sizes } = primaryTheme;
const { spacing, border, text: texts, shadow } = sizes;

/**
 * With this limit a text of 25 characters keeps its first 17 and gets three dots, 20 in all. At
 * least one character is kept, so limits below 4 still give four characters for a longer text.
 */
const DEFAULT_LENGTH = 20;

/** Cuts the text to `maxLength` characters, including a closing "...". */
export const truncateText = (text: string, maxLength = DEFAULT_LENGTH): string =>
  text.length <= maxLength ? text : `${text.slice(0, Math.max(1, maxLength - 3))}...`;

interface PillProps extends Omit<SellerPressableProps, 'children' | 'colors' | 'style'> {
  disabled?: boolean;
  containerStyle?: ViewProps['style'];
  textStyle?: TextProps['style'];
  maxLength?: number;
}

/**
 * Screen readers get the whole label even where the visible text is cut. The hint uses the same
 * test as `truncateText`, so it is there exactly when something was cut. `numberOfLines` shortens
 * further if the pill is too narrow.
 */
const PillLabel = ({
  label,
  maxLength = DEFAULT_LENGTH,
  style,
}: {
  label: string;
  maxLength?: number;
  style: TextProps['style'];
}) => (
  <Text.Label
    variant="pill"
    numberOfLines={1}
    ellipsizeMode="tail"
    accessibilityLabel={label}
    accessibilityHint={label.length > maxLength ? `Full label: ${label}` : undefined}
    style={style}
  >
    {truncateText(label, maxLength)}
  </Text.Label>
);

/**
 * Only a pill with `onPress` that is not disabled becomes a button; otherwise it is a plain `View`
 * and the remaining props are not used. When pressable, `containerStyle` goes on the box around
 * the styled row; otherwise it is merged over `style`.
 */
const PillRow = ({
  style,
  containerStyle,
  disabled,
  onPress,
  children,
  ...props
}: Omit<SellerPressableProps, 'style'> & { style: ViewProps['style'] }) =>
  onPress && !disabled ? (
    <Pressable {...props} onPress={onPress} containerStyle={containerStyle}>
      <View style={style}>{children}</View>
    </Pressable>
  ) : (
    <View style={[style, containerStyle]}>{children}</View>
  );

interface PillCoverProps extends PillProps {
  /**
   * Without a label only the round count is drawn.
   */
  label?: string;
  count?: number;
}

/** A round count, and a label joined to it. */
export const PillCover = ({
  label,
  count = 1,
  disabled = false,
  textStyle,
  maxLength,
  ...row
}: PillCoverProps) => {
  // `false` is ignored in a style list, so an enabled pill keeps its brand colours. `textStyle`
  // comes after this one and can still recolour a disabled label.
  const muted = disabled && { color: colors.text.secondary };
  const mutedFill = disabled && { backgroundColor: colors.surface.neutral };
  return (
    <PillRow {...row} disabled={disabled} style={styles.cover}>
      <View style={[styles.count, mutedFill]}>
        <Text.Label variant="pill" style={[styles.countText, muted]}>
          {count}
        </Text.Label>
      </View>
      {!!label && (
        <View style={[styles.coverLabel, mutedFill]}>
          <PillLabel
            label={label}
            maxLength={maxLength}
            style={[styles.coverText, muted, textStyle]}
          />
        </View>
      )}
    </PillRow>
  );
};

interface PillBaseProps extends PillProps {
  label: string;
  icon?: ReactNode;
  variant?: 'status' | 'tag' | 'id';
  /**
   * Used only with the `status` variant; without it that variant has no colours of its own.
   */
  statusVariant?: keyof typeof colors.status;
  /**
   * Like `textColor`, wins over the colour of the variant, but not over the disabled look.
   */
  backgroundColor?: string;
  textColor?: string;
}

/**
 * Gives `undefined` when there is no variant, or a status without `statusVariant`; the caller then
 * sets no background or text colour. The last return serves `id`, with a half-transparent surface.
 */
const getPillColors = ({ variant, statusVariant }: PillBaseProps) => {
  if (variant === 'status') return statusVariant && colors.status[statusVariant];
  if (variant === 'tag') return { surface: colors.surface.neutral, text: colors.text.primary };
  return (
    variant && { surface: hexToRgba(colorTokens.neutral[1000], 0.5), text: colorTokens.neutral[25] }
  );
};

export const PillBase = (props: PillBaseProps) => {
  // The look props are taken out here, so that only touch and layout props are left in `row` for
  // `PillRow`.
  const { label, icon, variant, statusVariant, backgroundColor, textColor, ...others } = props;
  const { disabled = false, textStyle, maxLength, ...row } = others;
  // Being disabled comes first, then an explicit colour, then the variant, each of the two colours
  // on its own.
  const look = disabled
    ? { surface: colors.surface.neutral, text: colors.text.secondary }
    : {
        surface: backgroundColor ?? getPillColors(props)?.surface,
        text: textColor ?? getPillColors(props)?.text,
      };
  const isTag = variant === 'tag';
  return (
    <PillRow
      {...row}
      disabled={disabled}
      style={[
        styles.pill,
        { backgroundColor: look.surface },
        disabled ? styles.disabled : isTag && styles.tag,
      ]}
    >
      {icon}
      <PillLabel
        label={label}
        maxLength={maxLength}
        style={[
          styles.text,
          { fontWeight: isTag ? '700' : '500' },
          look.text !== undefined && { color: look.text },
          textStyle,
        ]}
      />
    </PillRow>
  );
};

/**
 * Accepts no `onPress`, so a status is never a button.
 */
export const PillStatus = ({
  label,
  status,
  textStyle,
}: {
  label: string;
  status: keyof typeof colors.status;
  textStyle?: TextProps['style'];
}) => <PillBase label={label} variant="status" statusVariant={status} textStyle={textStyle} />;

/** A pill for an id, in colours that stay readable over a photo. */
export const PillID = ({ label }: { label: string }) => <PillBase label={label} variant="id" />;

export const Pill = Object.assign(PillBase, { Cover: PillCover });

/**
 * Used for both width and height, so that the count is round.
 */
const COUNT_SIZE = spacing.s20 + spacing.s2;
/**
 * Shared by the labels of both kinds of pill, which keeps their text the same size.
 */
const label: TextStyle = { fontSize: texts.font.s14, lineHeight: texts.lineHeight.s20 };

/**
 * `left` shifts the count over the start of the label without moving the label, and `zIndex` keeps
 * it on top. The wider left padding of `coverLabel` makes room for that overlap, so these values
 * belong together.
 */
const styles = StyleSheet.create({
  cover: { flexDirection: 'row', alignItems: 'center' },
  count: {
    width: COUNT_SIZE,
    height: COUNT_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.s2,
    borderRadius: border.radius.s16,
    backgroundColor: colorTokens.brand[100],
    left: spacing.s8,
    zIndex: 1,
  },
  countText: {
    fontSize: texts.font.s12,
    fontWeight: '600',
    lineHeight: texts.lineHeight.s16,
    color: colorTokens.brand[900],
  },
  coverLabel: {
    paddingVertical: spacing.s2,
    paddingRight: spacing.s8,
    paddingLeft: spacing.ms16,
    marginLeft: -spacing.s4,
    borderTopRightRadius: border.radius.s16,
    borderBottomRightRadius: border.radius.s16,
    backgroundColor: colorTokens.brand[500],
  },
  coverText: { ...label, fontWeight: '500', color: colorTokens.neutral[25] },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s4,
    paddingHorizontal: spacing.s8,
    paddingVertical: spacing.s2,
    borderRadius: border.radius.s16,
  },
  tag: {
    borderRadius: border.radius.s96,
    shadowColor: colors.shadow.secondary,
    shadowOffset: { width: 0, height: shadow.offset.s2 },
    shadowOpacity: shadow.opacity['s0.12'],
    shadowRadius: shadow.radius.s4,
    elevation: shadow.elevation.s2,
  },
  disabled: { opacity: 0.6 },
  text: label,
});
