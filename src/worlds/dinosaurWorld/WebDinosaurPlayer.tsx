/*
 * Shows the world's page in a sandboxed frame and follows its progress through three phases. The
 * frame's messages turn opening into ready or failed, and a load error or a timeout also ends in
 * failed. Failing removes the frame, and trying again raises the attempt, whose use as the key
 * builds a fresh one. In the other direction, the page is told whether it is active, which takes
 * both a focused screen and a visible browser tab.
 */
import { useIsFocused, useRouter } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState, type CSSProperties, type MouseEvent } from 'react';
import { useLearningAccess } from '../../account/learningAccess';
import { WebOpening } from '../../shell/web/WebOpening';
import { useAppLanguage } from '../../ui/AppLanguage';
import { C } from '../../ui/theme';

const patienceMs = 25_000;

interface Visit {
  phase: 'opening' | 'ready' | 'failed';
  /** Each try has a frame of its own. */
  attempt: number;
}

/**
 * Gives setVisit an updater rather than a value, so that listeners and timers set up in an earlier
 * render change the phase without putting back an old attempt.
 */
const turned = (phase: Visit['phase']) => (visit: Visit): Visit => ({ ...visit, phase });

/** Dinosaur World in the web edition: a page of the site in a frame of its own, which speaks by window messages. */
export function WebDinosaurPlayer() {
  const router = useRouter();
  const focused = useIsFocused();
  const learningOpen = useLearningAccess();
  const { translate } = useAppLanguage();
  const frame = useRef<HTMLIFrameElement>(null);
  const [{ phase, attempt }, setVisit] = useState<Visit>({ phase: 'opening', attempt: 0 });

  // The sandbox does not allow the same origin, so the page has an opaque origin that no named
  // target would match; hence the star. Without a mounted frame nothing is sent.
  const tell = (message: object) => frame.current?.contentWindow?.postMessage(message, '*');
  const tellActive = () => tell({ type: 'dinosaur-lifecycle', active: focused && !document.hidden });
  const follow = useEffectEvent(tellActive);
  // Each change of focus is reported once, its loss included. Visibility is watched only while
  // focused, because without focus the answer stays false whatever the tab does.
  useEffect(() => {
    follow();
    if (!focused) return;
    const seen = () => follow();
    document.addEventListener('visibilitychange', seen);
    return () => document.removeEventListener('visibilitychange', seen);
  }, [focused]);

  useEffect(() => {
    const listen = ({ source, data }: MessageEvent<{ type?: unknown } | null>) => {
      // The sender is known by its window. This drops messages from other windows and from the
      // frame of an earlier attempt.
      if (!source || source !== frame.current?.contentWindow) return;
      if (data?.type === 'dinosaur-ready') setVisit(turned('ready'));
      if (data?.type === 'dinosaur-error') setVisit(turned('failed'));
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  useEffect(() => {
    // Leaving the opening phase runs the cleanup, so the timer cannot fail a world that became
    // ready in time.
    if (phase !== 'opening') return;
    const timer = setTimeout(() => setVisit(turned('failed')), patienceMs);
    return () => clearTimeout(timer);
  }, [phase, attempt]);

  function leave(event: MouseEvent) {
    // Only a plain click of the main button is handled here. Other clicks keep the link's normal
    // behaviour, such as opening a new tab.
    if (event.button !== 0 || event.ctrlKey || event.metaKey || event.shiftKey || event.altKey) return;
    event.preventDefault();
    // Visitors have no worlds to go back to.
    router.dismissTo(learningOpen ? { pathname: '/dadova-ravidivi', params: { section: 'worlds' } } : '/');
  }

  return (
    <div style={styles.screen}>
      <nav style={styles.bar}>
        <a href="/app/dadova-ravidivi?section=worlds" onClick={leave} style={styles.back}>
          {translate('Back to Worlds')}
        </a>
        <h1 style={styles.title}>{translate('Dinosaur World')}</h1>
      </nav>
      <div style={styles.stage}>
        {phase !== 'failed' && (
          <iframe
            key={attempt}
            ref={frame}
            title={translate('Dinosaur habitats')}
            src="/tembari-app/dinosaur/index.html"
            sandbox="allow-scripts"
            allow="autoplay"
            onLoad={() => {
              // Messages sent before the page had loaded may have found no listener, so the state
              // is sent again. An effect event may only be called from effects, which is why this
              // handler uses tellActive and not follow.
              tellActive();
              tell({ type: 'dinosaur-status' });
            }}
            onError={() => setVisit(turned('failed'))}
            style={styles.cover}
          />
        )}
        {phase !== 'ready' && (
          <div style={styles.cover}>
            {phase === 'opening' ? (
              <WebOpening compact art="/tembari-app/dinosaur/cover.webp" title="Opening Dinosaur World" />
            ) : (
              <WebOpening
                compact
                art="/tembari-app/dinosaur/cover.webp"
                title="Dinosaur World couldn’t open"
                problem="Try opening the world again."
                actions={
                  <button type="button" onClick={() => setVisit({ phase: 'opening', attempt: attempt + 1 })}>
                    {translate('Try again')}
                  </button>
                }
              />
            )}
          </div>
        )}
      </div>
    </div>
  );
}

/**
 * The frame and the opening panel share the cover style and fill the same stage; the panel comes
 * later in the markup and so hides the frame until it is ready.
 */
const styles = {
  screen: { display: 'flex', flex: 1, flexDirection: 'column', height: '100%', background: C.cream, color: C.ink },
  bar: { display: 'flex', alignItems: 'center', gap: 20, minHeight: 64, padding: '0 16px', fontFamily: 'Jakarta-Bold, system-ui, sans-serif' },
  back: { display: 'flex', alignItems: 'center', minHeight: 48, padding: '0 16px', borderRadius: 16, color: C.accent, background: C.lilac, textDecoration: 'none' },
  title: { margin: 0, fontSize: 22 },
  stage: { position: 'relative', flex: 1 },
  cover: { position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 },
} satisfies Record<string, CSSProperties>;
