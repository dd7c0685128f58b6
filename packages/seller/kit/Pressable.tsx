import {
  Pressable as Touchable,
  StyleSheet,
  View,
  type PressableProps,
  type ViewProps,
} from 'react-native';

type StateColors = { default: string; disabled?: string };

export interface SellerPressableProps extends Omit<PressableProps, 'style' | 'children'> {
  children?: React.ReactNode;
  colors?: { surface: StateColors; border: StateColors };
  /** Style of the inner box, which holds the content and has the colours. */
  containerStyle?: ViewProps['style'];
  /** Style of the outer touch target, for layout. */
  style?: ViewProps['style'];
}

/** The touch target under buttons, pills and chips. */
export const Pressable = ({
  children,
  colors,
  containerStyle,
  style,
  disabled = false,
  ...props
}: SellerPressableProps) => {
  const inForce = (color?: StateColors) => (disabled && color?.disabled) || color?.default;
  return (
    <Touchable
      role="button"
      {...props}
      disabled={disabled}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      <View
        style={[
          containerStyle,
          colors && {
            backgroundColor: inForce(colors.surface),
            borderColor: inForce(colors.border),
          },
        ]}
      >
        {children}
      </View>
    </Touchable>
  );
};

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
