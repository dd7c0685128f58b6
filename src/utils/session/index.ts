export { CognitoSocialUser } from './CognitoSocialUser';
export { GuestUser, guestUsername } from './GuestUser';
export type { SessionUser } from './SessionUser';
export { SocialUserManager } from './SocialUserManager';
export type { SignInData } from './SocialUserManager';
export type { AuthUser, AuthUserRecord } from './types';
