export { HeaderInputText } from './HeaderInputText';
