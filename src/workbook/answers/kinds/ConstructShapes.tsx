/*
 * Lets a child place a square and a star and choose where the star goes, and redraws the picture
 * from these two pieces of state after each tap. The order of placing is part of the answer,
 * because the judge wants the square before the star. Checking becomes possible once both shapes
 * are placed and a position is chosen.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { both } from '../../../content/workbook/bothLanguages';
import { inks } from '../../../pictures/palette';
import { box, path } from '../../../pictures/shapes';
import { C } from '../../../ui/theme';
import { starPath } from '../../pictures/objects/star';
import { AnswerButton, BesidePicture, CheckButton, styles as all, type AnsweringProps } from '../answering';

type Position = 'above' | 'inside' | 'below';

const texts = {
  square: both('Place a square', 'चौकोर रखो'),
  star: both('Place a star', 'तारा रखो'),
  above: both('Above the square', 'चौकोर के ऊपर'),
  inside: both('Inside the square', 'चौकोर के अंदर'),
  below: both('Below the square', 'चौकोर के नीचे'),
  check: both('Check my construction', 'मेरी बनाई आकृति जाँचें'),
  clear: both('Clear my construction', 'फिर से बनाओ'),
};

/**
 * Heights of the star's middle in the 360 by 260 drawing. The square reaches from 110 to 190, so
 * 150 is its middle, and a star of radius 22 at 55 or 220 stays clear of it.
 */
const heights: Readonly<Record<Position, number>> = { above: 55, inside: 150, below: 220 };
const square = box(140, 110, 80, 80, 3, inks.sky[2]);

/** A square and a star, placed by words alone. */
export function ConstructShapes({ onSubmit }: AnsweringProps) {
  // Each shape's button rests once the shape is in the list, so no shape comes up twice and the
  // list ends at two.
  const [order, setOrder] = useState<readonly ('square' | 'star')[]>([]);
  const [position, setPosition] = useState<Position>();
  // Leaves 120 of the window's height for other things: a window 320 high gives a picture of 200,
  // and from 380 on it stays at 260.
  const { height } = useWindowDimensions();
  // A star without a position isn't drawn yet; placing it first brings up the buttons for the
  // position.
  const star = order.includes('star') && position ? path(starPath(180, heights[position], 22), inks.honey[1]) : '';
  const xml = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 260">${order.includes('square') ? square : ''}${star}</svg>`;
  return (
    <BesidePicture
      picture={
        <View pointerEvents="none" style={[styles.canvas, { height: Math.min(260, height - 120) }]}>
          <SvgXml xml={xml} width="100%" height="100%" />
        </View>
      }
    >
      <View style={all.row}>
        {(['square', 'star'] as const).map((shape) => (
          <AnswerButton
            key={shape}
            text={texts[shape]}
            icon={`${shape}-outline`}
            disabled={order.includes(shape)}
            onPress={() => setOrder([...order, shape])}
            style={all.pair}
          />
        ))}
      </View>
      {order.includes('star') && (
        <View style={all.row}>
          {(['above', 'inside', 'below'] as const).map((place) => (
            <AnswerButton key={place} text={texts[place]} chosen={position === place} onPress={() => setPosition(place)} style={all.pair} />
          ))}
        </View>
      )}
      <CheckButton
        text={texts.check}
        disabled={order.length < 2 || !position}
        onPress={() => position && onSubmit({ order, values: { position: [position] } })}
      />
      <AnswerButton
        text={texts.clear}
        icon="refresh-outline"
        variant="ghost"
        onPress={() => {
          setOrder([]);
          // Without this the old position would still be chosen when the star is placed again, and
          // the star would appear there at once.
          setPosition(undefined);
        }}
      />
    </BesidePicture>
  );
}

const styles = StyleSheet.create({ canvas: { width: '100%', borderRadius: 22, borderWidth: 2, borderColor: C.line, backgroundColor: C.paper } });
