/** Duradovu by itself, as the app dresses it. The address can name an island: `#comet`; with `?hinglish` it speaks so. */
import { WORLD_IMMERSIVE_CSS, worldObjectStyles } from '../../bridge/immersiveCss';

const texts = new Map<string, string>();
Object.assign(window, {
  PLAYROOM_CONFIG: { startIsland: window.location.hash.slice(1), language: window.location.search.slice(1) || 'en' },
  TembariGlowStore: { getItem: (key: string) => texts.get(key) ?? null, setItem: (key: string, text: string) => void texts.set(key, text) },
});
document.documentElement.classList.add('tembari-immersive', 'tembari-duradovu');
const style = document.createElement('style');
style.textContent = WORLD_IMMERSIVE_CSS + worldObjectStyles;
document.head.append(style);
