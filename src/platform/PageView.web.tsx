import { Asset } from 'expo-asset';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import type { PageFailure, PageSource, PageViewProps } from './PageView.props';

export type { PageHandle, PageSource, PageViewProps } from './PageView.props';

/** Gives a sandboxed page the same doors that a phone's web view has: it posts texts, and the app runs scripts in it. */
const doors = `
window.ReactNativeWebView = { postMessage: (text) => parent.postMessage({ page: String(text) }, '*') };
addEventListener('message', (event) => {
  if (event.source !== parent || typeof event.data?.run !== 'string') return;
  const script = document.createElement('script');
  script.textContent = event.data.run;
  document.documentElement.append(script);
  script.remove();
});`;

function withDoors(html: string, before = '') {
  const script = `<script>${doors}\n${before}</script>`;
  return /<head[^>]*>/i.test(html) ? html.replace(/<head[^>]*>/i, (head) => head + script) : script + html;
}

/** The text of the page, or null until it is there. */
function usePageText(source: PageSource, onFail?: (failure: PageFailure) => void) {
  const html = 'html' in source ? source.html : null;
  const address = 'file' in source ? Asset.fromModule(source.file).uri : null;
  const [loaded, setLoaded] = useState<string | null>(null);
  useEffect(() => {
    if (address === null) return;
    const abort = new AbortController();
    fetch(address, { signal: abort.signal })
      .then((reply) => (reply.ok ? reply.text() : Promise.reject(new Error(reply.statusText))))
      .then(setLoaded)
      .catch(() => {
        if (!abort.signal.aborted) onFail?.('missing');
      });
    return () => abort.abort();
    // The failure callback may be new on every render; the address decides.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [address]);
  return html ?? loaded;
}

export function PageView({ source, background, before, onMessage, onLoad, onFail, label, style, ref }: PageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [visit, setVisit] = useState(0);
  const text = usePageText(source, onFail);
  const remote = 'uri' in source ? source.uri : undefined;

  useImperativeHandle(ref, () => ({
    run: (script) => frame.current?.contentWindow?.postMessage({ run: script }, '*'),
    reload: () => setVisit((count) => count + 1),
  }));

  useEffect(() => {
    const listen = (event: MessageEvent) => {
      if (event.source === frame.current?.contentWindow && typeof event.data?.page === 'string') onMessage?.(event.data.page);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [onMessage]);

  return (
    <View style={[{ flex: 1, backgroundColor: background }, style]}>
      {(remote !== undefined || text !== null) && (
        <iframe
          key={visit}
          ref={frame}
          title={label ?? ''}
          src={remote}
          srcDoc={remote === undefined && text !== null ? withDoors(text, before) : undefined}
          sandbox={remote === undefined ? 'allow-scripts' : 'allow-scripts allow-forms allow-same-origin'}
          allow="autoplay"
          onLoad={() => onLoad?.()}
          style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
        />
      )}
    </View>
  );
}
