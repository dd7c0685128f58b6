export { ImagePreview } from './ImagePreview';
export { ModalBodyErrorNotRecognized, ModalBodyErrorSomethingWentWrong } from './ModalBodyErrors';
export { ModalBodyLoading } from './ModalBodyLoading';
export { ModalBodyRedirect } from './ModalBodyRedirect';
