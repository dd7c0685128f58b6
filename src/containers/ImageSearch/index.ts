export { createMediumSelectionAlert, Labels, MESSAGE, TITLE } from './createMediumSelectionAlert';
export { ImageRecognitionButton, InfieldCameraButton } from './ImageRecognitionButton';
export { ImageRecognitionModal } from './modal';
export { ImageRecognitionProvider } from './state';
export { useImageRecognition } from './useImageRecognition';
export { useStartImageSearch } from './useStartImageSearch';
