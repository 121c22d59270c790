import { useEffect, useRef, useState } from 'react';
import { PageView, type PageHandle } from '../../platform/PageView';
import { useScreenAwake } from '../../platform/screenAwake';
import { askBack, beginning, openGlowIsland, tellActive, tellChunk, tellInsets, type Insets } from './pageCalls';

interface WorldWebViewProps {
  html: string;
  /** Whether the page may move and sound now. */
  active: boolean;
  onMessage: (text: string) => void;
  onError: () => void;
  /** Something that the page asked for. Every new record is handed over once. */
  chunkReply?: { key: string; value: unknown };
  /** Counts how often the child wanted to go back: the page is asked each time. */
  backRequest?: number;
  glowIsland?: string;
  viewportInsets?: Insets;
  scrollEnabled?: boolean;
  /** For a world that sounds before it is touched. */
  allowAudioAutoplay?: boolean;
}

/** One world's page. A host that wants a fresh one gives this a new key. */
export function WorldWebView({
  html,
  active,
  onMessage,
  onError,
  chunkReply,
  backRequest = 0,
  glowIsland,
  viewportInsets,
  scrollEnabled,
  allowAudioAutoplay = false,
}: WorldWebViewProps) {
  const page = useRef<PageHandle>(null);
  const run = (script: string) => page.current?.run(script);
  // Later changes are told to the page: another text would load the world anew, and the child's dinner would be gone.
  const [activeAtFirst] = useState(active);
  const insets = viewportInsets ? tellInsets(viewportInsets) : '';

  useEffect(() => {
    if (insets) run(insets);
  }, [insets]);
  useEffect(() => {
    if (chunkReply) run(tellChunk(chunkReply.key, chunkReply.value));
  }, [chunkReply]);
  useEffect(() => run(tellActive(active)), [active]);
  useScreenAwake(active);
  const lastRequest = useRef(backRequest);
  useEffect(() => {
    if (backRequest === lastRequest.current) return;
    lastRequest.current = backRequest;
    if (backRequest) run(askBack);
  }, [backRequest]);
  useEffect(() => {
    if (glowIsland) run(openGlowIsland(glowIsland));
  }, [glowIsland]);

  return (
    <PageView
      ref={page}
      source={{ html: beginning(html, activeAtFirst) }}
      background={viewportInsets ? '#090914' : '#FFF9ED'}
      scrolls={scrollEnabled}
      sound={allowAudioAutoplay ? 'unasked' : 'touched'}
      onMessage={onMessage}
      // What was told before the page could listen is told again.
      onLoad={() => run(insets + tellActive(active))}
      onFail={onError}
    />
  );
}
