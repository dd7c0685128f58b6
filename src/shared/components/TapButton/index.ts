export { TapButton, type TapButtonProps } from './TapButton';
export { BUTTONS_VARIANTS, type ButtonVariant } from './variants';
