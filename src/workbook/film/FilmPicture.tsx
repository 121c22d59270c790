/*
 * Draws one frame of a film as SVG on a 360 by 360 canvas, painting parts in list order so that
 * later ones cover earlier ones. A false part draws nothing but keeps its place, so the parts
 * after it keep their keys.
 */
import { View } from 'react-native';
import { G, parse, Svg } from 'react-native-svg';
import { useTallest } from '../drawing/useTallest';
import type { Frame, Sprite } from './moment';

/** Its drawing is read once and stays, however often the part moves. */
const Art = ({ art }: { art: string }) => <>{parse(`<svg>${art}</svg>`)?.children}</>;

function Moving({ art, x, y, scale = 1, turn = 0, opacity }: Sprite) {
  // Scale and turn in degrees become the matrix's first two columns, about the part's own origin;
  // x and y then shift it. A turn of 90 at scale 1 gives along 0 and across 1.
  const [along, across] = [scale * Math.cos((turn * Math.PI) / 180), scale * Math.sin((turn * Math.PI) / 180)];
  return (
    <G transform={[along, across, -across, along, x, y]} opacity={opacity}>
      <Art art={art} />
    </G>
  );
}

export function FilmPicture({ frame, label, height = 350 }: { frame: Frame; label: string; height?: number }) {
  const maxHeight = Math.min(height, useTallest());
  return (
    <View accessible role="img" aria-label={label} style={{ width: '100%', aspectRatio: 1, maxHeight }}>
      <Svg viewBox="0 0 360 360" width="100%" height="100%">
        {frame.map((part, place) => (part === false ? null : typeof part === 'string' ? <Art key={place} art={part} /> : <Moving key={place} {...part} />))}
      </Svg>
    </View>
  );
}
