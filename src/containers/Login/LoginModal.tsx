/** Opens over a framed screen when a guest is asked to sign in. */
export const LoginModal = (): React.ReactNode => null;
