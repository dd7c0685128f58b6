export { AuthContext, useAuth } from './AuthContext';
export type { AuthOperations } from './AuthContext';
export { ACCOUNT_CONFIRMED, CONFIRMED_ONLY, getProvider, pageAfterRefusal } from './authHelpers';
export { deleteUserAccount } from './deleteUserAccount';
export { syncDeviceIdentifiers } from './deviceIdentifiers';
export { getUserSession } from './getUserSession';
export { signInUser } from './signInUser';
export { leaveSession, signOutUser } from './signOutUser';
