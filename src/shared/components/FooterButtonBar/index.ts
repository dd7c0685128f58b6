export { FooterButtonBar } from './FooterButtonBar';
