export { MediaPermissionsProvider, useMediaPermissions } from './MediaPermissionsProvider';
