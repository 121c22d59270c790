import { Asset } from 'expo-asset';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import type { PageSource, PageViewProps } from './PageView.props';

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
});
addEventListener('click', (event) => {
  const link = event.target.closest?.('a[href]');
  if (!link) return;
  event.preventDefault();
  parent.postMessage({ visit: link.href }, '*');
});`;

function withDoors(html: string, base = '') {
  const script = `${base && `<base href="${base}">`}<script>${doors}</script>`;
  return /<head[^>]*>/i.test(html) ? html.replace(/<head[^>]*>/i, (head) => head + script) : script + html;
}

/** The text of the page, or null until it is there. A remote page is fetched too: in a frame of its own it could reach the app around it. */
function usePageText(source: PageSource, { mayOpen, onFail }: Pick<PageViewProps, 'mayOpen' | 'onFail'>) {
  const html = 'html' in source ? source.html : null;
  const remote = 'uri' in source;
  const headers = remote ? source.headers : undefined;
  const address = 'file' in source ? Asset.fromModule(source.file).uri : remote ? source.uri : null;
  const [loaded, setLoaded] = useState<string | null>(null);

  const read = useEffectEvent(async (from: string, signal: AbortSignal) => {
    const reply = await fetch(from, { headers, signal, cache: remote ? 'no-store' : 'default' });
    // Whoever is asked also hears where a page sends its visitors instead.
    if (reply.redirected && !mayOpen?.(reply.url)) return null;
    if (!reply.ok) throw new Error(reply.statusText);
    return reply.text();
  });
  const fail = useEffectEvent(() => onFail?.(remote ? 'unopened' : 'missing'));
  useEffect(() => {
    if (address === null) return;
    const abort = new AbortController();
    read(address, abort.signal).then(setLoaded, () => {
      if (!abort.signal.aborted) fail();
    });
    return () => abort.abort();
  }, [address]);
  return html ?? loaded;
}

export function PageView({ source, background, sound = 'unasked', mayOpen, onMessage, onLoad, onFail, label, style, ref }: PageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const text = usePageText(source, { mayOpen, onFail });
  const base = 'uri' in source ? source.uri : undefined;

  useImperativeHandle(ref, () => ({
    run: (script) => frame.current?.contentWindow?.postMessage({ run: script }, '*'),
  }));

  useEffect(() => {
    const listen = (event: MessageEvent) => {
      if (event.source !== frame.current?.contentWindow) return;
      if (typeof event.data?.page === 'string') onMessage?.(event.data.page);
      // No page here leads to another inside its view: whoever is asked opens it elsewhere or not at all.
      if (typeof event.data?.visit === 'string') mayOpen?.(event.data.visit);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [onMessage, mayOpen]);

  return (
    <View style={[{ flex: 1, backgroundColor: background }, style]}>
      {'uri' in source && text === null && <ActivityIndicator style={{ flex: 1 }} />}
      {text !== null && (
        <iframe
          ref={frame}
          title={label ?? ''}
          srcDoc={withDoors(text, base)}
          sandbox="allow-scripts"
          allow={sound === 'unasked' ? 'autoplay' : undefined}
          onLoad={() => onLoad?.()}
          style={{ flex: 1, width: '100%', height: '100%', border: 0 }}
        />
      )}
    </View>
  );
}
