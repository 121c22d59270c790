/*
 * Loads the page with the activity's data put into it, shows it, and passes its messages on as
 * checked events. Whether the activity is active flows the other way, as a script run in the page.
 * A failed load, a failed view, an error event and a page that is not ready in time all end in
 * `onError`.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '../../api/useLoad';
import { withPageData } from '../../lib/page/data';
import { PageView, type PageHandle } from '../../platform/PageView';
import { AppText } from '../../ui/AppText';
import { s } from '../../ui/theme';
import type { NurseryBootData } from '../pageMessages';
import { createPageEventReader, type PageEvent } from './pageEvents';

interface NurseryActivityWebViewProps {
  /** Read once: other data need another page, and so another key. */
  boot: NurseryBootData;
  active: boolean;
  onEvent: (event: PageEvent) => void;
  onError: () => void;
}

const opensWithinMs = 20_000;

/** One load of the page that plays an activity. Its events and their count end with it. */
export function NurseryActivityWebView({ boot, active, onEvent, onError }: NurseryActivityWebViewProps) {
  const page = useRef<PageHandle>(null);
  const { value: html, failure } = useLoad('page', async () => withPageData((await import('../../../generated/pages/nursery')).default, boot));
  // The reader remembers the last sequence number, so it must live as long as the page; a new one
  // at each render would accept old messages again.
  const [read] = useState(() => createPageEventReader(boot.activity.id));
  const [ready, setReady] = useState(false);

  // The optional calls let this pass quietly when the view or the page's function is not there
  // yet. `onLoad` therefore tells the page once more.
  const tellActive = () => page.current?.run(`window.tembariNurseryActive?.(${active})`);
  const activeChanged = useEffectEvent(tellActive);
  useEffect(() => activeChanged(), [active]);

  const giveUp = useEffectEvent(onError);
  useEffect(() => {
    if (failure) giveUp();
  }, [failure]);
  useEffect(() => {
    // The time runs only while the activity is active. After a pause the full 20 seconds start
    // anew, so a resting page is not given up.
    if (ready || !active) return;
    const timer = setTimeout(() => giveUp(), opensWithinMs);
    return () => clearTimeout(timer);
  }, [ready, active]);

  const hear = (text: string) => {
    // Reading uses up the sequence number, so each message must be read once only.
    const event = read(text);
    if (!event) return;
    if (event.type === 'nursery-ready') setReady(true);
    if (event.type === 'nursery-error') onError();
    else onEvent(event);
  };
  return (
    <View style={styles.page}>
      {html !== null && (
        <PageView ref={page} source={{ html }} background={activityPaper} scrolls onMessage={hear} onLoad={tellActive} onFail={onError} />
      )}
      {!ready && (
        <AppText accessibilityLiveRegion="polite" style={styles.opening}>
          {{ en: 'Opening…', hinglish: 'Khul raha hai…' }[boot.language]}
        </AppText>
      )}
    </View>
  );
}

/** The page's own ground: nothing flashes while it opens. */
export const activityPaper = '#FFF9EE';

const styles = StyleSheet.create({
  page: { flex: 1, minHeight: 0 },
  opening: { ...s.small, position: 'absolute', left: 16, bottom: 16 },
});
