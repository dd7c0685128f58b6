export { createMediumSelectionAlert, Labels, MESSAGE, TITLE } from './createMediumSelectionAlert';
export { ImageRecognitionButton } from './ImageRecognitionButton';
export { ImageRecognitionProvider } from './state';
export { useImageRecognition } from './useImageRecognition';
export { useStartImageSearch } from './useStartImageSearch';
