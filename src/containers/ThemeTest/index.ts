export { ThemeTestScreen } from './ThemeTestScreen';
