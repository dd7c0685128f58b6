import { primaryTheme } from '../theme';
import type { IconDrawing } from './icons';

const { colors, sizes } = primaryTheme;

interface Props {
  icon: IconDrawing;
  size?: number;
  color?: string;
  /** A colour of the theme's icons, where no `color` is given. */
  colorVariant?: keyof typeof colors.icon;
  testID?: string;
}

export const Icon = ({
  icon: Drawing,
  size = sizes.spacing.s20,
  colorVariant = 'primary',
  color = colors.icon[colorVariant],
  testID,
}: Props) => <Drawing size={size} color={color} testID={testID} />;
