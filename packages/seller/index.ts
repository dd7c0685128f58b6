export { primaryTheme } from './theme';
