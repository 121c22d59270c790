/** Mixes colours like "#6c9fbe". Painters ask thousands of times a frame, mostly for the same ones. */
import { clamp } from '../../../lib/clamp';

type Rgb = readonly [red: number, green: number, blue: number];

function remembered<Key, Value>(make: (key: Key) => Value) {
  const known = new Map<Key, Value>();
  return (key: Key) => {
    let value = known.get(key);
    if (value === undefined) known.set(key, (value = make(key)));
    return value;
  };
}

export const hex2rgb = remembered((colour: string): Rgb => {
  const digits = colour.slice(1);
  const six = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  const [red, green, blue] = [0, 2, 4].map((at) => parseInt(six.slice(at, at + 2), 16)) as [number, number, number];
  return [red, green, blue];
});

export const rgb2hex = (...channels: Rgb) => `#${channels.map((channel) => clamp(Math.trunc(channel), 0, 255).toString(16).padStart(2, '0')).join('')}`;

/** Shades are told apart by hundredths: more would fill the memory with colours that nobody can tell apart. */
const hundredths = (share: number) => Math.round(share * 100);

const mixes = remembered((from: string) =>
  remembered((to: string) =>
    remembered((share: number) => {
      const [a, b] = [hex2rgb(from), hex2rgb(to)];
      const channel = (index: 0 | 1 | 2) => a[index] + ((b[index] - a[index]) * share) / 100;
      return rgb2hex(channel(0), channel(1), channel(2));
    }),
  ),
);
export const mix = (from: string, to: string, share: number) => mixes(from)(to)(hundredths(share));

/** Lighter by so much, or darker. */
export const shade = (colour: string, amount: number) => (amount > 0 ? mix(colour, '#ffffff', amount) : mix(colour, '#000000', -amount));

const clear = remembered((colour: string) => remembered((opacity: number) => `rgba(${hex2rgb(colour).join(',')},${opacity / 100})`));
export const rgba = (colour: string, opacity: number) => clear(colour)(hundredths(clamp(opacity, 0, 1)));
