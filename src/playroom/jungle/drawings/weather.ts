/** What lies over the whole view: the light of the hour, and what falls from the sky. */
import type { Surface } from '../../../lib/page/pathArt';
import { scattered } from '../../../lib/random';
import type { WildWorldState } from '../../saves/jungleState';

interface Window {
  x: number;
  y: number;
  zoom: number;
  width: number;
  height: number;
}

/** Each takes some colour out of the land, as coloured glass does. */
const lights = { morning: undefined, evening: '#ffd3a0', night: '#7488d8' } as const;
const skies = { clear: undefined, rain: '#c3d6dc', storm: '#9db0c6', snow: '#dfeaf8' } as const;

/** Everywhere at once, and each always on its own way. */
const ways = scattered(90, 1);

/** `draw` gets each one's place in the window; it stays where it is while the land is pushed about. */
function scatter({ x, y, zoom, width, height }: Window, count: number, fall: number, drift: number, draw: (x: number, y: number, own: number) => void) {
  const wrap = (value: number, size: number) => ((value % size) + size) % size;
  for (const [across, down] of ways.slice(0, count)) {
    draw(wrap(across * 977 * 9 + drift * (0.7 + 0.6 * down) - x * zoom, width + 40) - 20, wrap(down * 977 * 9 + fall * (0.8 + 0.4 * across) - y * zoom, height + 40) - 20, across);
  }
}

export function drawWeather(surface: Surface, { timeOfDay, weather = 'clear' }: Pick<WildWorldState, 'timeOfDay' | 'weather'>, view: Window, t: number) {
  const { width, height } = view;
  surface.globalCompositeOperation = 'multiply';
  for (const colour of [lights[timeOfDay], skies[weather]]) {
    if (!colour) continue;
    surface.fillStyle = colour;
    surface.fillRect(0, 0, width, height);
  }
  surface.globalCompositeOperation = 'source-over';
  if (timeOfDay === 'night') {
    // Glow-worms: a child must not be afraid of the dark.
    for (const [size, colour] of [[17, '#f6ffa82e'], [9, '#f6ffa84d'], [3.5, '#fdffd8']] as const) {
      surface.fillStyle = colour;
      surface.beginPath();
      scatter(view, 26, 30 * Math.sin(0.31 * t), 46 * Math.sin(0.23 * t), (x, y, own) => {
        const shine = size * Math.max(0, Math.sin(1.3 * t + 40 * own));
        surface.moveTo(x + shine, y);
        surface.arc(x, y, shine, 0, 7);
      });
      surface.fill();
    }
  }
  if (weather === 'clear') return;
  surface.beginPath();
  if (weather === 'snow') {
    surface.fillStyle = '#ffffffe0';
    scatter(view, 90, 62 * t, 26 * Math.sin(0.5 * t), (x, y, own) => {
      surface.moveTo(x + 3 + 4 * own, y);
      surface.arc(x, y, 3 + 4 * own, 0, 7);
    });
    surface.fill();
    return;
  }
  const storm = weather === 'storm';
  surface.strokeStyle = '#e4f4fa9c';
  surface.lineWidth = 2.5;
  surface.lineCap = 'round';
  scatter(view, storm ? 90 : 60, 720 * t, storm ? -260 * t : -90 * t, (x, y, own) => {
    surface.moveTo(x, y);
    surface.lineTo(x - (storm ? 9 : 3), y + 17 + 9 * own);
  });
  surface.stroke();
}
