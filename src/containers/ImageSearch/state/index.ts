export { ImageRecognitionProvider, useImageRecognitionContext } from './ImageRecognitionProvider';
export { ImageRecognitionActionType, type ImageRecognitionAction } from './reducer';
export * from './types';
