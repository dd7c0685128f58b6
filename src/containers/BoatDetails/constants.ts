export const FOOTER_HEIGHT = 60;
/** The sheet's space at either side. */
export const SHEET_INSET = 20;

/** For placeholders that stand on a picture or must catch the eye. */
export const darkShimmerColors = ['#d4d7d9', '#bbbdbf', '#d4d7d9'] as const;

/** The blues of the loan calculator and of the request for photos. */
export const palette = { lightBlue: '#F6FAFE', blue: '#4798E9', darkBlue: '#0E4F77' } as const;
