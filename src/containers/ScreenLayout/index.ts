export { ScreenLayout } from './ScreenLayout';
