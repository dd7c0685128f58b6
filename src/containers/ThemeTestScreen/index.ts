export { ThemeTestScreen, ThemeTestScreen as default } from './ThemeTestScreen';
