import * as colors from './roles';
import * as tables from './sizes';

export * from './colors';
export * from './roles';
export { mvs } from './sizes';

/** What every screen of the seller package is drawn with. */
export const primaryTheme = {
  colors: { ...colors },
  sizes: {
    spacing: tables.spacingSizes,
    text: {
      font: tables.fontSizes,
      lineHeight: tables.lineHeightSizes,
      letterSpacing: tables.letterSpacingSizes,
    },
    border: { width: tables.borderWidthSizes, radius: tables.borderRadiusSizes },
    shadow: {
      elevation: tables.elevationSizes,
      offset: tables.shadowOffsetSizes,
      opacity: tables.shadowOpacitySizes,
      radius: tables.shadowRadiusSizes,
    },
  },
};
