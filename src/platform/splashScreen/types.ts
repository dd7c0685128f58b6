/**
 * Contract for a splash screen that, once hidden, stays hidden.
 */
export interface SplashScreen {
  hide(options?: { fade?: boolean }): Promise<void>;
  isVisible(): Promise<boolean>;
}
