import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';

import type { WebPageProps } from './types';

/** The system is asked to open all other links. */
const ORIGINS = ['http://', 'https://', 'about:'];
const ANY_ORIGIN = ['*'];

export const WebPage = ({
  injectedScript,
  isPrivate = false,
  inSoftware = false,
  onNavigate,
  onMessage,
  onError,
  onHttpError,
  renderLoading,
  renderError,
  ref,
  ...props
}: WebPageProps) => {
  const view = useRef<WebView<object>>(null);
  const run = (script: string) => view.current?.injectJavaScript(`${script};true;`);
  const reload = () => view.current?.reload();
  useImperativeHandle(ref, () => ({ run, reload }));

  /** Links to a new window would pass by the question, and leave the app. */
  const openHere = (url: string) => {
    if (onNavigate?.(url)) run(`location.assign(${JSON.stringify(url)})`);
  };

  return (
    <WebView<object>
      {...props}
      ref={view}
      // Who is asked about each link decides alone: one that is refused is opened nowhere.
      originWhitelist={onNavigate ? ANY_ORIGIN : ORIGINS}
      injectedJavaScript={injectedScript}
      incognito={isPrivate}
      androidLayerType={inSoftware ? 'software' : 'none'}
      cacheEnabled={!isPrivate}
      onShouldStartLoadWithRequest={onNavigate && (({ url }) => onNavigate(url))}
      onOpenWindow={onNavigate && (({ nativeEvent }) => openHere(nativeEvent.targetUrl))}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onError={onError && (({ nativeEvent }) => onError(nativeEvent))}
      onHttpError={onHttpError && (({ nativeEvent }) => onHttpError(nativeEvent))}
      startInLoadingState={renderLoading !== undefined}
      renderLoading={renderLoading}
      renderError={renderError && (() => renderError(reload))}
    />
  );
};
export type * from './types';
