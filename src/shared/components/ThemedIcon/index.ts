export { ThemedIcon } from './ThemedIcon';
