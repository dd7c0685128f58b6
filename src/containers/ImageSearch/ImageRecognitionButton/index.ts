export { ImageRecognitionButton } from './ImageRecognitionButton';
export { InfieldCameraButton } from './InfieldCameraButton';
