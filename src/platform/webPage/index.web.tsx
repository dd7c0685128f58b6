import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';

import { note, testValue } from '@/platform/standIn';

import type { WebPageProps } from './types';

// Without a document nothing can be loaded: tests see the view and what it was given.
const canLoad = typeof document !== 'undefined';

/** Pages that the sandbox serves tell of a link in place of following it. */
const REPORT_LINKS = `document.addEventListener('click', function (event) {
  var link = event.target.closest('a');
  if (!link) return;
  event.preventDefault();
  parent.postMessage({ navigate: link.href }, '*');
})`;

/** A frame; scripts for the page go to it as messages, since it may be of another origin. */
export const WebPage = ({
  source,
  injectedScript,
  onNavigate,
  onMessage,
  onLoadEnd,
  renderLoading,
  renderError,
  testID,
  style,
  ref,
}: WebPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const [isLoading, setIsLoading] = useState(canLoad);
  // A browser does not tell that a frame could not be loaded.
  const hasFailed = () => testValue('webPageFails', false);
  const [isBroken, setIsBroken] = useState(hasFailed);
  const run = (script: string) => {
    note('device.webPage.run', script);
    frame.current?.contentWindow?.postMessage({ run: script }, '*');
  };
  useImperativeHandle(ref, () => ({
    run,
    reload: () => frame.current?.setAttribute('src', frame.current.src),
  }));

  useEffect(() => {
    if (!canLoad) return;
    const listen = ({ source: from, data }: MessageEvent) => {
      if (from !== frame.current?.contentWindow) return;
      if (data?.navigate) {
        if (onNavigate?.(data.navigate)) frame.current?.setAttribute('src', data.navigate);
      } else onMessage?.(typeof data === 'string' ? data : JSON.stringify(data));
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [onMessage, onNavigate]);

  return (
    <View testID={testID} style={[{ flex: 1 }, style]}>
      {canLoad && (
        <iframe
          ref={frame}
          title="Web page"
          {...('uri' in source ? { src: source.uri } : { srcDoc: source.html })}
          style={{ flex: 1, width: '100%', border: 0, background: '#fff' }}
          onLoad={() => {
            if (injectedScript) run(injectedScript);
            if (onNavigate) run(REPORT_LINKS);
            setIsLoading(false);
            onLoadEnd?.();
          }}
        />
      )}
      {isLoading && renderLoading?.()}
      {isBroken && renderError?.(() => setIsBroken(hasFailed))}
    </View>
  );
};
export type * from './types';
