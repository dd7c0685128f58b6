/**
 * Blues for the active tab's fill, border and label, typed as literals.
 */
export const palette = { lightBlue: '#F6FAFE', blue: '#4798E9', darkBlue: '#0E4F77' } as const;
