import './fontFaces';

export { AppThemeContext, AppThemeProvider, useTheme } from './AppThemeProvider';
export { floatingInputColors, floatingInputSizes } from './floatingInput';
export { images } from './images';
export { legacyColors } from './legacyColors';
export { primitiveAlpha } from './primitiveAlpha';
export { primitiveColors } from './primitiveColors';
export { semanticColors } from './semanticColors';
export { borderWidth, icon, radius, spacing, type IconToken } from './sizes';
export { theme, type Theme } from './theme';
export { ThemedText, type ThemedTextProps } from './ThemedText';
export { fonts, typography, type TypographyVariant } from './typography';
export { useStyles } from './useStyles';
