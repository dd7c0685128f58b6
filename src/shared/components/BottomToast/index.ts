export { BottomToast, type BottomToastProps } from './BottomToast';
