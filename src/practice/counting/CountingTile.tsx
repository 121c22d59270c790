/*
 * Draws one thing to be counted, as a button that works until it has been counted. It keeps no
 * state of its own: the parent hears of a press through onCount and passes counted back, which
 * disables the button and brings the green border and the tick.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Arrives } from '../../ui/lesson/Arrives';
import { LivelyButton } from '../../ui/lesson/LivelyButton';
import { C, F } from '../../ui/theme';
import { basketOfTen, looseApple } from './countingArt';

interface CountingTileProps {
  worth: 1 | 10;
  /** Counted from 1 among all tiles. */
  position: number;
  /** Among so many that they have to be small. */
  crowded: boolean;
  counted: boolean;
  onCount: () => void;
}

/** A basket of ten or an apple, to be touched once. */
export function CountingTile({ worth, position, crowded, counted, onCount }: CountingTileProps) {
  const { t } = useAppLanguage();
  const basket = worth === 10;
  // Only baskets shrink when crowded; an apple stays at 48 whatever the flag says.
  const size = !basket ? 48 : crowded ? 50 : 74;
  // The position in the label tells apart tiles that would otherwise sound the same. It runs on
  // across both kinds: in 42 the four baskets come first, so the first apple is number 5.
  return (
    <LivelyButton
      answers="hop"
      accessibilityLabel={`${t(basket ? 'Basket of ten' : 'Apple')} ${position}`}
      aria-disabled={counted}
      disabled={counted}
      onPress={onCount}
      style={[styles.tile, counted && styles.counted]}
    >
      <SvgXml xml={basket ? basketOfTen : looseApple} width={size} height={size} />
      {basket && <AppText style={styles.ten}>10</AppText>}
      {counted && (
        <View style={styles.mark}>
          <Arrives sign>
            <AppText style={styles.tick}>✓</AppText>
          </Arrives>
        </View>
      )}
    </LivelyButton>
  );
}

const styles = StyleSheet.create({
  tile: { alignItems: 'center', borderRadius: 20, borderWidth: 3, borderColor: C.paper, padding: 4, backgroundColor: C.paper },
  counted: { borderColor: '#258254', backgroundColor: '#D9F0DC' },
  ten: { fontFamily: F.display, fontSize: 17, lineHeight: 22 },
  mark: { position: 'absolute', right: -7, top: -7, width: 24, height: 24, borderRadius: 12, alignItems: 'center', backgroundColor: '#258254' },
  tick: { fontSize: 15, lineHeight: 24, fontWeight: '800', color: C.paper },
});
