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
  /** Of the box that holds the content and carries the colours. */
  containerStyle?: ViewProps['style'];
  /** Of the touch target: its place among its neighbours. */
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
