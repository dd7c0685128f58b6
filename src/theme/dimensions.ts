import { Dimensions } from 'react-native';

const BASE_WIDTH = 320;
const windowWidth = Dimensions.get('window').width;

/** Scales a size with the window's width, relative to a small phone, at half the rate. */
export const moderateScale = (size: number): number => {
  const scaled = (windowWidth / BASE_WIDTH) * size;
  return size + (scaled - size) * 0.5;
};

/** Of the floating-label input and `AppText` only: `sizes.ts` has those of the theme. */
export const dimensions = {
  fontSize: {
    xxs: moderateScale(10),
    xsMinus: moderateScale(11),
    xs: moderateScale(13),
    sm: moderateScale(14),
    md: moderateScale(16),
    xl: moderateScale(20),
  },
  fontWeight: { light: '300', normal: '400', bold: '600' },
  spacing: { xxs: moderateScale(4), xs: moderateScale(6), sm: moderateScale(8) },
  padding: { xxs: moderateScale(4), sm: moderateScale(8), lgPlus: moderateScale(21) },
  sizes: {
    input: {
      height: moderateScale(33),
      padding: moderateScale(3),
      border: 1,
      multiLine: { height: moderateScale(90) },
    },
    floatingInput: { top: moderateScale(12), left: moderateScale(4) },
  },
} as const;

export const fonts = { primary: 'Roboto' } as const;

/** Of the floating-label input and `AppText` only; `white` is a light grey. */
export const colors = {
  grayLight: '#CCCCCC',
  grayDarker: 'rgba(30, 30, 30, 0.7)',
  blackDark: '#000000',
  white: '#EEEEEE',
  absolute_white: 'white',
  red: '#BA0000',
} as const;
