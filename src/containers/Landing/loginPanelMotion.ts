/** How far below its place the login panel starts, and how far below it comes to rest. */
export const LOGIN_ANIMATION_INITIAL_TRANSLATE_Y = 500;
export const RESTING_TRANSLATE_Y = 50;

export const LOGIN_ANIMATION_SPRING_CONFIG = {
  damping: 8,
  stiffness: 35,
  mass: 0.9,
  overshootClamping: false,
};
