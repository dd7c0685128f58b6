import './fontFaces';

export { AppThemeContext, AppThemeProvider, useTheme } from './AppThemeProvider';
export { colors, dimensions, fonts, moderateScale } from './dimensions';
export { images } from './images';
export { legacyColors } from './legacyColors';
export { primitiveAlpha } from './primitiveAlpha';
export { primitiveColors } from './primitiveColors';
export { semanticColors } from './semanticColors';
export { borderWidth, icon, radius, spacing, type IconToken } from './sizes';
export { theme, type Theme } from './theme';
export { ThemedText, type ThemedTextProps } from './ThemedText';
export { typography, type TypographyVariant } from './typography';
export { useStyles } from './useStyles';
