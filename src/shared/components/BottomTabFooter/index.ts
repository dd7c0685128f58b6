export { BottomTabFooter, type BottomTabFooterProps } from './BottomTabFooter';
