import { Asset } from 'expo-asset';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { PageFailure, PageSource, PageViewProps } from './PageView.props';

export type { PageHandle, PageSource, PageViewProps } from './PageView.props';

/** A packaged page opens from its file, so its address is known only once the file is on the device. */
function useAddress(source: PageSource, onFail?: (failure: PageFailure) => void) {
  const file = 'file' in source ? source.file : null;
  const [address, setAddress] = useState<string | null>(null);
  const arrive = useEffectEvent((local: string | null) => {
    if (local?.startsWith('file://')) setAddress(local);
    else onFail?.('missing');
  });
  useEffect(() => {
    if (file === null) return;
    let left = false;
    const end = (local: string | null) => {
      if (!left) arrive(local);
    };
    Asset.fromModule(file)
      .downloadAsync()
      .then(({ localUri }) => end(localUri), () => end(null));
    return () => {
      left = true;
    };
  }, [file]);
  return 'uri' in source ? source.uri : file === null ? 'about:blank' : address;
}

export function PageView({
  source,
  background,
  scrolls = false,
  sound = 'unasked',
  mayOpen,
  onMessage,
  onLoad,
  onFail,
  label,
  style,
  ref,
}: PageViewProps) {
  const view = useRef<WebView>(null);
  const address = useAddress(source, onFail);
  /** Where the page is now: it may have led on to another one. */
  const shown = useRef(address);
  useImperativeHandle(ref, () => ({
    run: (script) => view.current?.injectJavaScript(`${script};true;`),
  }));
  if (address === null) return <View style={[styles.fill, { backgroundColor: background }, style]} />;
  return (
    <WebView
      ref={view}
      accessibilityLabel={label}
      // The view fills a container of its own, and only that one takes part in the layout outside.
      containerStyle={style}
      style={{ backgroundColor: background }}
      source={
        'html' in source
          ? { html: source.html, baseUrl: 'about:blank' }
          : { uri: address, headers: 'headers' in source ? source.headers : undefined }
      }
      // An address outside this list would go to the system browser; refusing happens below.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        const opens = url === address || (mayOpen?.(url) ?? false);
        // Android names no frame.
        if (opens && isTopFrame !== false) shown.current = url;
        return opens;
      }}
      onMessage={(event) => onMessage?.(event.nativeEvent.data)}
      onLoadEnd={() => onLoad?.()}
      onError={() => onFail?.('unopened')}
      // Anything else that the page asks for may fail without ending it.
      onHttpError={({ nativeEvent }) => nativeEvent.url === (shown.current ?? address) && onFail?.('unopened')}
      onRenderProcessGone={() => onFail?.('ended')}
      onContentProcessDidTerminate={() => onFail?.('ended')}
      scrollEnabled={scrolls}
      bounces={false}
      overScrollMode="never"
      javaScriptEnabled
      domStorageEnabled={false}
      thirdPartyCookiesEnabled={false}
      sharedCookiesEnabled={false}
      allowFileAccess={'file' in source}
      allowFileAccessFromFileURLs={false}
      allowUniversalAccessFromFileURLs={false}
      setSupportMultipleWindows={false}
      mixedContentMode="never"
      mediaPlaybackRequiresUserAction={sound !== 'unasked'}
      allowsInlineMediaPlayback={sound !== 'never'}
      allowsFullscreenVideo={false}
      automaticallyAdjustContentInsets={false}
      contentInsetAdjustmentBehavior="never"
      cacheEnabled={'html' in source}
      incognito={'uri' in source}
      startInLoadingState={'uri' in source}
      androidLayerType={'file' in source ? 'hardware' : 'none'}
      textZoom={100}
    />
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
