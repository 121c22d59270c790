import type { CoverKey } from '../../src/stories/covers/coverKey';
import { storyChunks } from '../../src/stories/storyChunks';
import type { StoryWish } from '../../src/stories/studio/familyStoryDraft';
import { choosePlot } from './choosePlot';
import { tell } from './tell';

/** How badly the reader's pages cut a text: best they turn between paragraphs, and never inside of what somebody says. */
function roughness(text: string) {
  const [, ...pages] = storyChunks(text);
  const cuts = pages.map((page) => {
    const before = text.slice(0, text.indexOf(page));
    const speaking = before.lastIndexOf('‘') > before.search(/’(?!\p{L})[^’]*$/u);
    return (before.endsWith('\n') ? 0 : 1) + (speaking ? 5 : 0) + (page.length < 80 ? 3 : 0);
  });
  return cuts.reduce<number>((sum, cut) => sum + cut, 0) / (pages.length + 1);
}

/** Another story each time. Of a few tellings it gives the one whose pages turn at the best places. */
export function makeStory(wish: StoryWish, draw: () => number = Math.random): { title: string; text: string; cover_key: CoverKey } {
  const plot = choosePlot(wish, draw);
  const drafts = Array.from({ length: 20 }, () => tell(plot, wish, draw));
  const [best] = drafts.map((draft) => ({ draft, rough: roughness(draft.text) })).sort((one, other) => one.rough - other.rough);
  return { ...best!.draft, cover_key: plot.cover };
}
