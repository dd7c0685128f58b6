export { GenericErrorMessage, GenericInfoMessage, GenericSuccessMessage } from './genericMessages';
export { MessageTemplate } from './MessageTemplate';
export { ToastWithConfig } from './ToastWithConfig';
