/** The page's own sounds: soft notes and poured water. */
import { renderSound, type Note, type SoundRecipe } from '../../lib/page/soundRecipe';
import { createSpeaker } from '../../lib/page/speaker';

const drops: Note[] = Array.from({ length: 16 }, (_, drop) => ({
  at: 0.08 + drop * 0.055,
  play: 'bubble',
  pitch: [520 + ((drop * 7) % 5) * 130, 900 + ((drop * 11) % 7) * 120],
  lasts: 0.07,
  volume: 0.35,
}));

const pouring: SoundRecipe = {
  seconds: 1.2,
  loudness: 0.5,
  room: 0.1,
  notes: [{ at: 0, play: 'air', pitch: [2600, 1900], lasts: 1.1, volume: 0.5 }, ...drops],
};

export function createSounds(onSilent: () => void) {
  const speaker = createSpeaker({ recordings: { water: (rate) => renderSound(pouring, rate) }, mayHear: () => true });
  return {
    tone(pitch: number, seconds = 0.35) {
      speaker.wake();
      // It rings on a little, so that a short one is heard, too.
      if (!speaker.strike([{ wave: 'sine', pitch, lasts: 1.45 * seconds, level: 0.16, swells: 0.003 }])) onSilent();
    },
    pour() {
      speaker.wake();
      speaker.hush('water');
      speaker.play('water', { group: 'water' });
    },
    pause: speaker.suspend,
  };
}
