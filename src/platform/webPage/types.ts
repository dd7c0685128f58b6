import type { ReactElement, Ref } from 'react';
import type { ViewProps } from 'react-native';

export interface WebPageHandle {
  /** Runs a script in the page. */
  run(script: string): void;
  reload(): void;
}

export interface WebPageProps {
  source: { uri: string; headers?: Record<string, string> } | { html: string };
  /** Runs in every page after it has loaded. */
  injectedScript?: string;
  /** Nothing that the page stores outlives the view. */
  isPrivate?: boolean;
  /** Renders without hardware acceleration. */
  inSoftware?: boolean;
  /** Asked before each navigation where the system allows it; false refuses it. */
  onNavigate?: (url: string) => boolean;
  onMessage?: (text: string) => void;
  onLoadEnd?: () => void;
  onError?: (error: unknown) => void;
  onHttpError?: (error: unknown) => void;
  /** Covers the page until it has loaded. */
  renderLoading?: () => ReactElement;
  /** Covers a page that could not be loaded. */
  renderError?: (retry: () => void) => ReactElement;
  testID?: string;
  style?: ViewProps['style'];
  ref?: Ref<WebPageHandle>;
}
