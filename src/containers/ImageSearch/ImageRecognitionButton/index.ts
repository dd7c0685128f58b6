export { ImageRecognitionButton } from './ImageRecognitionButton';
