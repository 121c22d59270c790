import { useFonts } from 'expo-font';
import Svg, { Circle, G, Line, Path, Text } from 'react-native-svg';
import { paperBox } from './paper';

export interface TracedItem {
  symbol: string;
  paths?: readonly string[];
}

interface TraceGuideProps {
  item: TracedItem;
  hindi: boolean;
  /** The paths are drawn on the paper's own box, not on a letter's. */
  nativePaths: boolean;
  /** How many strokes are drawn: the next one's start shines. */
  drawn: number;
}

const startOf = (path: string) => /^M(\d+(?:\.\d+)?) (\d+(?:\.\d+)?)/.exec(path);

/** The ABC book’s letters, in the shapes that children write. */
const handwriting = { Handwriting: require('@expo-google-fonts/fredoka/600SemiBold/Fredoka_600SemiBold.ttf') };

/** The lines to write on, and the pale shape to trace. */
export function TraceGuide({ item: { symbol, paths }, hindi, nativePaths, drawn }: TraceGuideProps) {
  const [loaded, failure] = useFonts(handwriting);
  return (
    <Svg width="100%" height="100%" viewBox={`0 0 ${paperBox.width} ${paperBox.height}`} preserveAspectRatio="none">
      {[42, 125, 211].map((y) => (
        <Line key={y} x1={18} x2={282} y1={y} y2={y} stroke="#DEDCD1" strokeWidth={1.6} strokeDasharray="3 7" />
      ))}
      {paths ? (
        <G transform={nativePaths ? undefined : 'translate(58 7) scale(1.84)'}>
          {paths.map((path) => (
            <Path key={path} d={path} stroke="#D2DFCD" strokeWidth={nativePaths ? 19 : 10} strokeLinecap="round" strokeLinejoin="round" fill="none" />
          ))}
          {paths.map((path, stroke) => {
            const [, x, y] = startOf(path) ?? [];
            const radius = nativePaths ? 7 : 3.5;
            return (
              <G key={path}>
                {stroke === drawn && <Circle cx={x} cy={y} r={radius * 2} fill="#F6BE4A" opacity={0.75} />}
                <Circle cx={x} cy={y} r={radius} fill="#789879" />
              </G>
            );
          })}
        </G>
      ) : (
        (hindi || loaded || failure) && (
          <Text x={150} y={hindi ? 181 : 190} fontSize={hindi ? 132 : 180} fontFamily={hindi || !loaded ? 'sans-serif' : 'Handwriting'} textAnchor="middle" fill="#CEDAD0">
            {symbol}
          </Text>
        )
      )}
    </Svg>
  );
}
