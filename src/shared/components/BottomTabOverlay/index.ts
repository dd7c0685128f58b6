export { BottomTabOverlay, type BottomTabOverlayProps } from './BottomTabOverlay';
