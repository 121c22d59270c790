/** What the website has to play. The app shows a few of these and opens them in the browser. */
import type { DayScene } from './mediaPath';
import type { VisualPart } from './visualPart';

export interface DiscoveryHubEntry {
  id: string;
  title: string;
  cat: 'Science' | 'Maths' | 'World' | 'Games' | 'Create';
  desc: string;
  art: DayScene;
  /** Its path on the service’s own address. */
  href: string;
  destination: 'web';
  visual: readonly [VisualPart];
}

const game = (id: string, title: string, desc: string, art: DayScene, href = `/fun#${id}`): DiscoveryHubEntry => ({
  id,
  title,
  cat: 'Games',
  desc,
  art,
  href,
  destination: 'web',
  visual: [{ type: 'image', src: `/assets/my-day-scenes/${art}.svg`, label: 'Lesson picture' }],
});

export const DISCOVERY_HUB: readonly DiscoveryHubEntry[] = [
  game('memory', 'Memory Match', 'Turn the cards. Find their twins.', 'memory'),
  game('snake-quest', 'Snake Quest 100', 'Roll, climb and make your way to 100.', 'numbers', '/fun/snake-quest'),
  game('bubbles', 'Bubble Garden', 'Play in a garden of floating colour.', 'splash'),
  game('stars', 'Star Catch', 'Catch a little constellation.', 'day-night'),
];
