/*
 * Draws a number or range filter from one state kept by `useSliderSelector`. Typed text goes to
 * that state as it changes, and the end of editing or a pause is passed on too; the track sends
 * steps during a drag and a final pair at its end. The state gives back a summary, texts for the
 * boxes and numbers for the thumbs. `SliderSelector` is memoized, which saves work only while
 * callers pass stable props, `onChange` included.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Text } from '@/components/texts/Text';
import { useStyles, type Theme } from '@/theme';

import { RangeTrack } from './RangeTrack';
import { Subtitle } from './sliderParts';
import { SliderTextInput, type InputMask } from './SliderTextInput';
import { SLIDER_TEXT, useSliderSelector, type SliderOptions } from './useSliderSelector';

/**
 * `value` takes the place of both bounds, and `rangeDisabled` is fixed, so callers cannot turn on
 * a second thumb.
 */
type Props = Omit<SliderSelectorProps, 'lowValue' | 'highValue' | 'rangeDisabled'> & {
  value: string;
};

/** A slider with one thumb; the low side of its range is the value. */
export const SingleValueSlider = ({ value, displayLabel = true, ...slider }: Props) => (
  <SliderSelector {...slider} displayLabel={displayLabel} rangeDisabled lowValue={value} />
);

export interface SliderSelectorProps extends SliderOptions {
  /** Stem of the test ids. */
  name?: string;
  /** A label above the thumb. */
  displayLabel?: boolean;
  /** The unit beside the boxes. */
  displayUom?: boolean;
  /**
   * Without a mask the box shows its text as it is, and a typed comma counts as a decimal point
   * instead of a thousands separator.
   */
  mask?: InputMask;
  /** Only the summary shows. */
  hideSelector?: boolean;
}

/** A number or a range: a summary, boxes for typed bounds, and a track with thumbs. */
export const SliderSelector = memo(function SliderSelector({
  name = '',
  displayLabel = false,
  displayUom = true,
  mask,
  hideSelector = false,
  ...options
}: SliderSelectorProps) {
  const styles = useStyles(createStyles);
  const { min, max, unit, rangeDisabled = false, anyValueThreshold = 0 } = options;
  // Gets the options that are not taken out above, the bounds and `onChange` among them.
  const slider = useSliderSelector(options);
  // Positions on the track, which can differ from the boxes: a bound of 150 on a track to 101 puts
  // the thumb at 101.
  const { low, high } = slider;
  const describe = (value: number) => {
    // On a range from 0 to 101 both ends are open. With one thumb the maximum is a real value and
    // only the threshold, 0 by default, is open, so on a track from 5 to 1000 both 5 and 1000 are
    // written as numbers.
    const isOpen = value === anyValueThreshold || (!rangeDisabled && value === max);
    return isOpen ? SLIDER_TEXT.ANY : slider.getFormat(value);
  };
  // Shared by both boxes; an undefined unit makes them leave it out.
  const box = { unit: displayUom ? unit : undefined, mask, onPause: slider.handleTypingPaused };

  return (
    <View style={styles.frame}>
      <Subtitle text={slider.subtitleText} name={name} />
      {!hideSelector && (
        // Swallows presses, so that they do not toggle the surrounding section.
        <Pressable accessible={false} focusable={false} style={styles.selector}>
          {!rangeDisabled && (
            <View style={styles.boxes}>
              <SliderTextInput
                {...box}
                testID={`${name}_input_low`}
                accessibilityLabel="Minimum"
                placeholder="min."
                text={slider.lowText}
                onChangeText={slider.setLowText}
                onEndEditing={slider.handleEndEditingLow}
              />
              <Text style={styles.splitter}>to</Text>
              <SliderTextInput
                {...box}
                testID={`${name}_input_high`}
                accessibilityLabel="Maximum"
                placeholder="max."
                text={slider.highText}
                onChangeText={slider.setHighText}
                onEndEditing={slider.handleEndEditingHigh}
              />
            </View>
          )}
          <RangeTrack
            name={name}
            min={min}
            max={max}
            step={slider.stepSize}
            low={low}
            high={high}
            isSingle={rangeDisabled}
            label={displayLabel ? describe(low) : undefined}
            describe={describe}
            onTouchStart={slider.handleTouchStart}
            onValueChange={slider.handleSliderValueChange}
            onTouchEnd={slider.handleValueChange}
          />
        </Pressable>
      )}
    </View>
  );
});

const createStyles = ({ colors, typography, spacing }: Theme) =>
  StyleSheet.create({
    frame: { alignSelf: 'stretch' },
    selector: {
      gap: spacing.xs,
      paddingTop: spacing.s12,
      paddingHorizontal: spacing.s12,
      cursor: 'auto',
    },
    boxes: { flexDirection: 'row', alignItems: 'center', gap: spacing.s12 },
    splitter: { ...typography.bodyDefault, color: colors.basic.text.secondary },
  });
