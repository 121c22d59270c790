/*
 * Runs a board where objects are shared out between baskets. The state is a list of placements,
 * one entry for each object: a basket's number from 0, or null for the tray. It comes from
 * interaction if there is one, otherwise from own. sharingBoard turns it into boxes and spots,
 * each SharedObject reports drags back, and put writes the new placements, which moves the object
 * to its new spot. carried and hovered serve the drag alone.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useObjectSound } from '../audio/shortSounds/useObjectSound';
import { AppText } from '../ui/AppText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { useMoves } from '../ui/lesson/useMoves';
import { C, F } from '../ui/theme';
import { basketBack, basketFront } from './basketArt';
import { dropSharedObject, emptySharing, normalizeSharing, type EqualSharingSpec } from './equalSharing';
import { Instruction } from './Instruction';
import { LearningObject } from './LearningObject';
import { SharedObject } from './SharedObject';
import { inBasket, onTray, sharingBoard, type Box } from './sharingBoard';
import type { SharingInteraction } from './useSharingResponse';

const words = {
  en: {
    instruction: (object: string) => `Drag the ${object === 'grape' ? 'grapes' : object === 'apple' ? 'apples' : 'objects'} into the baskets.`,
    tray: 'Starting tray',
    basket: 'Basket',
    friend: 'Friend',
    name: (object: string) => object,
    hint: 'Drag into a basket. Drag back to the tray to return it.',
    move: (basket: number) => `Move to basket ${basket}`,
    back: 'Return to the tray',
  },
  hi: {
    instruction: (object: string) => (object === 'grape' ? 'अंगूर टोकरी में खींचकर रखो।' : 'चीज़ें टोकरी में खींचकर रखो।'),
    tray: 'शुरू की थाली',
    basket: 'टोकरी',
    friend: 'दोस्त',
    name: (object: string) => (object === 'grape' ? 'अंगूर' : object === 'apple' ? 'सेब' : 'चीज़'),
    hint: 'टोकरी में खींचकर रखो। वापस रखने के लिए शुरू की थाली में खींचो।',
    move: (basket: number) => `टोकरी ${basket} में रखो`,
    back: 'थाली में वापस रखो',
  },
};
/**
 * Read by basket number, so the board can have four baskets at most; the pattern in act accepts
 * the same range, 0 to 3.
 */
const friends = ['rabbit', 'bird', 'cat', 'dog'];

/** Hops when everybody has got as much. */
function Friend({ kind, happy }: { kind: string; happy: boolean }) {
  const { style, play } = useMoves();
  // As an effect event, hop can use the current play while the effect depends on happy alone. It
  // hops when happy becomes true, not at every render.
  const hop = useEffectEvent(() => play('hop'));
  useEffect(() => {
    if (happy) hop();
  }, [happy]);
  return (
    <Animated.View aria-hidden style={style}>
      <LearningObject object={kind} size={24} />
    </Animated.View>
  );
}

interface SharingBasketsProps {
  spec: EqualSharingSpec;
  /** Without one the board keeps to itself what is done with it. */
  interaction?: SharingInteraction;
  language?: 'en' | 'hi';
  interactive?: boolean;
}

/** Things on a tray, to be shared out into the baskets of some friends. */
export function SharingBaskets({ spec, interaction, language = 'en', interactive = true }: SharingBasketsProps) {
  const text = words[language];
  const sounds = useObjectSound();
  const [own, setOwn] = useState(() => emptySharing(spec));
  const { flat } = useLessonRoom();
  // A starting value until onLayout measures the board. It is also passed on as room, so the
  // correction puts the objects in place at once instead of sending them travelling.
  const [width, setWidth] = useState(300);
  const [carried, setCarried] = useState<number | null>(null);
  // Three cases: a number is a basket, null is the tray and undefined is neither. Comparing
  // loosely with null would light up the tray when nothing is under the object.
  const [hovered, setHovered] = useState<number | null | undefined>();
  const tellDrag = useEffectEvent((active: boolean) => interaction?.onDragActive(active));
  // If the board goes away in the middle of a drag, no drop follows, so the cleanup reports the
  // end of it.
  useEffect(() => () => tellDrag(false), []);

  // When normalizeSharing gives back nothing for the spec, the board falls back to an empty
  // sharing.
  const placements = normalizeSharing(spec, interaction?.placements ?? own) ?? emptySharing(spec);
  const enabled = interactive && !interaction?.disabled;
  const board = sharingBoard(spec, width, flat);
  const spots = board.spots(placements);
  // undefined means the object was let go outside every target and leaves the placements alone;
  // null is a real target, the tray. With an interaction, own is not touched, and the object moves
  // once new placements come back through it.
  const put = (index: number, basket: number | null | undefined) => {
    if (basket === undefined || !enabled) return;
    const changed = dropSharedObject(spec, placements, index, basket);
    if (interaction) interaction.onChange(changed);
    else setOwn(changed);
  };
  // While carried holds an index, the other objects are disabled, so a second finger cannot lift
  // one. Letting go clears hovered too, or the last target would stay highlighted.
  const lift = (index: number, lifted: boolean) => {
    setCarried(lifted ? index : null);
    if (!lifted) setHovered(undefined);
    interaction?.onDragActive(lifted);
  };
  const act = (index: number, action: string) => {
    // The match is text, and that matters for the first basket: "0" is truthy, whereas the number
    // 0 would be taken for no basket. So "basket_0" gives 0, "source" gives null, and other names
    // are ignored.
    const basket = /^basket_([0-3])$/.exec(action)?.[1];
    if (!basket && action !== 'source') return;
    sounds.play(spec.object);
    put(index, basket ? Number(basket) : null);
  };
  // Names count from 0 and labels from 1: two baskets give basket_0 and basket_1, read out as
  // baskets 1 and 2, then source. act takes these names apart again, so both must change together.
  const actions = [...board.baskets.map((_, basket) => ({ name: `basket_${basket}`, label: text.move(basket + 1) })), { name: 'source', label: text.back }];
  const result = interaction?.result ?? null;
  // No result leaves the border neutral. The hover style comes later in the style list and wins
  // over this one during a drag.
  const judged = result === null ? null : result ? styles.fair : styles.unfair;
  const boxOf = ({ x, y, width: wide, height }: Box) => ({ left: x, top: y, width: wide, height });
  // Keeps the picture at 110 to 60: a width of 88 gives a height of 48.
  const pictureHeight = (board.picture * 60) / 110;
  // Called twice, with the back before the objects and the front after them, so that objects look
  // as if they lie inside. In a box 100 wide, a picture of 88 starts 6 from the left; its lower
  // edge stays 3 above the bottom of the box.
  const halfBaskets = (xml: string) =>
    board.baskets.map(({ x, y, width: wide, height }) => (
      <View
        key={x}
        aria-hidden
        style={[styles.half, boxOf({ x: x + (wide - board.picture) / 2, y: y + height - pictureHeight - 3, width: board.picture, height: pictureHeight })]}
      >
        <SvgXml xml={xml} width="100%" height="100%" />
      </View>
    ));
  return (
    <>
      <Instruction>{text.instruction(spec.object)}</Instruction>
      <View style={{ height: board.height }} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View aria-label={text.tray} style={[styles.tray, boxOf(board.tray), carried !== null && hovered === null && styles.below]} />
        {board.baskets.map((box, basket) => (
          <View
            key={basket}
            aria-label={`${text.basket} ${basket + 1}`}
            style={[styles.basket, boxOf(box), judged, hovered === basket && styles.below]}
          >
            <View style={styles.friend}>
              <Friend kind={friends[basket]!} happy={result === true} />
              <AppText translate={false} maxFontSizeMultiplier={1} style={styles.name}>
                {text.friend} {basket + 1}
              </AppText>
            </View>
          </View>
        ))}
        {halfBaskets(basketBack)}
        {placements.map((basket, index) => (
          <SharedObject
            key={index}
            object={spec.object}
            name={`${text.name(spec.object)} ${index + 1}`}
            hint={text.hint}
            actions={actions}
            place={spots[index]!}
            size={basket === null ? onTray : inBasket}
            room={width}
            enabled={enabled && (carried === null || carried === index)}
            onTouch={() => void sounds.play(spec.object)}
            onLift={(lifted) => {
              // onLift also reports the release, which should stay silent.
              if (lifted) sounds.play(spec.object);
              lift(index, lifted);
            }}
            onMove={(at) => setHovered(board.target(at))}
            onDrop={(at) => put(index, board.target(at))}
            onAction={(action) => act(index, action)}
          />
        ))}
        {halfBaskets(basketFront)}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  tray: { position: 'absolute', borderRadius: 24, borderWidth: 5, borderColor: '#E2B882', backgroundColor: '#FFF6E2' },
  basket: { position: 'absolute', borderRadius: 20, borderWidth: 3, borderColor: '#FFFFFF', backgroundColor: '#FFFFFFA6' },
  friend: { height: 32, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  name: { fontFamily: F.strong, fontSize: 13, lineHeight: 20 },
  half: { position: 'absolute', pointerEvents: 'none' },
  fair: { borderColor: '#4FA36B' },
  unfair: { borderColor: '#E9A23B' },
  below: { borderColor: C.accent, backgroundColor: '#E3F4DF' },
});
