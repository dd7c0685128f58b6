/** The pictures that come with the app. */
export const images = {
  /** Ready-made: to work a blur out for each picture costs a browser half a second. */
  blur: require('./blur.png') as number,
  heart: require('./heart.png') as number,
  heartFilled: require('./heart-filled.png') as number,
  info: require('./info.png') as number,
  noImageAvailable: require('./noImageAvailable.png') as number,
  placeholder: require('./placeholder.png') as number,
};
