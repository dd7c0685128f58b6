export { ErrorResilientImage, type ErrorResilientImageProps } from './ErrorResilientImage';
export { useErrorResilientImage } from './useErrorResilientImage';
