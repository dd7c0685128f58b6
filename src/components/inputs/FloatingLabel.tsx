/*
 * Moves a label between two places by a single shared value, 0 at rest and 1 when floated. The
 * effect starts a timed run whenever `isFloated` changes, and the animated style computes position
 * and text size from wherever that run has got to.
 */
import { useEffect } from 'react';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

import { dimensions } from '@/theme';

import { Body } from '../texts/AppText';

import { styles } from './floatingLabelInputStyles';

const FLOATING_LABEL_INPUT_ANIMATION_DURATION = 150;

const RESTING_TOP = dimensions.sizes.floatingInput.top;
const RESTING_SIZE = dimensions.fontSize.xs;
const FLOATED_SIZE = dimensions.fontSize.xxs;

interface Props {
  text?: string;
  isMandatory?: boolean;
  isFloated: boolean;
}

/** Rests in the empty field like a placeholder and floats above what is typed. */
export const FloatingLabel = ({ text, isMandatory, isFloated }: Props) => {
  // Starts at the end that fits the first render, so a prefilled field shows its label floated
  // without any movement.
  const position = useSharedValue(isFloated ? 1 : 0);
  useEffect(() => {
    position.set(
      withTiming(isFloated ? 1 : 0, {
        duration: FLOATING_LABEL_INPUT_ANIMATION_DURATION,
        easing: Easing.inOut(Easing.ease),
      }),
    );
  }, [isFloated, position]);

  // At 0 the label has the resting top and size, at 1 it has top 0 and the floated size, and at
  // 0.5 both are halfway between.
  const place = useAnimatedStyle(() => ({
    top: RESTING_TOP * (1 - position.get()),
    fontSize: RESTING_SIZE + (FLOATED_SIZE - RESTING_SIZE) * position.get(),
  }));

  return (
    <Animated.Text
      testID="input-placeholder"
      allowFontScaling={false}
      numberOfLines={1}
      style={[styles.label, isFloated && styles.uppercase, place]}
    >
      {text}
      {isMandatory && (
        <Body fontSize="sm" color="red">
          *
        </Body>
      )}
    </Animated.Text>
  );
};
