/** The pictures that come with the app. */
export const images = {
  heart: require('./heart.png') as number,
  heartFilled: require('./heart-filled.png') as number,
  info: require('./info.png') as number,
  noImageAvailable: require('./noImageAvailable.png') as number,
  placeholder: require('./placeholder.png') as number,
};
