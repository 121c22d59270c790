import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView, View } from 'react-native';

/** The card's name below its picture. */
const captionRoom = 84;

/** Keeps the card whose turn it is on the screen, so that a child who cannot read has nothing to look for. */
export function useNextInView(next: string | undefined) {
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const card = useRef<View>(null);
  const room = useRef(0);
  useEffect(() => {
    if (!next || !content.current) return;
    card.current?.measureLayout(content.current, (_left, top, _width, height) => {
      // A picture that can be seen already is worth no move.
      if (top + height > room.current) scroller.current?.scrollTo({ y: top + height + captionRoom - room.current, animated: true });
    });
  }, [next]);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    room.current = nativeEvent.layout.height;
  };
  return { scroller, content, card, onLayout };
}
