/** Apple's sign-in is not offered on Android. */
export const supportsAppleAuth = (): boolean => false;
