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

  /** Opens new-window links in this view; they would bypass `onNavigate` and leave the app. */
  const openHere = (url: string) => {
    if (onNavigate?.(url)) run(`location.assign(${JSON.stringify(url)})`);
  };

  return (
    <WebView<object>
      {...props}
      ref={view}
      // With `onNavigate`, all origins pass here: the system would open any that did not.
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
