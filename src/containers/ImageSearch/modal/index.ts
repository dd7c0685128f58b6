export { ImageRecognitionModal } from './ImageRecognitionModal';
