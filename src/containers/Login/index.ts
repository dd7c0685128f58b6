export { LoginModal } from './LoginModal';
export { LoginPage } from './LoginPage';
