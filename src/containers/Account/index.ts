export { MorePage } from './MorePage';
export { ProfileForm } from './ProfileForm';
export { PasswordForm } from './PasswordForm';
export { SettingsScreen } from './SettingsScreen';
