export { PressableImage } from './PressableImage';
