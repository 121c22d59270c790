/*
 * Lets a child put cards in order by tapping them one after another. The `order` state holds the
 * ids in the order of the taps, and the number on each card and the line of names below are both
 * read from it. The check opens when as many cards are chosen as the correct order has; whether
 * they are right isn't decided here.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { both } from '../../../content/workbook/bothLanguages';
import { useFlat } from '../../../ui/useFlat';
import { firstShapes } from '../../drawing/things';
import { AnswerText, CheckButton, styles, useAnswering, type AnsweringProps } from '../answering';
import { WorkbookChoiceButton } from '../WorkbookChoiceButton';

const texts = {
  tap: both('Tap the cards in first → next order.', 'कार्ड में पहले → फिर का क्रम चुनो।'),
  yours: both('Your order: ', 'तुम्हारा क्रम: '),
  check: both('Check my order', 'मेरा क्रम जाँचें'),
};

export function PutInOrder({ spec: { order: cards = [], correctOrder = [] }, onSubmit }: AnsweringProps) {
  const { say, hi, disabled } = useAnswering();
  const flat = useFlat();
  const [order, setOrder] = useState<readonly string[]>([]);
  // A second tap takes the card out, and those after it move up: with [a, b, c], tapping a leaves
  // [b, c], and b changes from place 2 to place 1.
  const toggle = (id: string) => setOrder(order.includes(id) ? order.filter((other) => other !== id) : [...order, id]);
  return (
    <View style={styles.column}>
      <AnswerText text={texts.tap} />
      {/* One below the other, more than two would leave no room for what they are put in order by. */}
      <View style={flat || cards.length > 2 ? styles.row : styles.column}>
        {cards.map((card) => {
          // A card not yet chosen has index -1 and so gets 0, which is turned into undefined below
          // to leave it without a number.
          const place = order.indexOf(card.id) + 1;
          return (
            <WorkbookChoiceButton
              key={card.id}
              choice={{ ...card, color: card.color ?? firstShapes[card.object ?? ''] }}
              hi={hi}
              selected={place > 0}
              place={place || undefined}
              disabled={disabled}
              onPress={() => toggle(card.id)}
            />
          );
        })}
      </View>
      <AnswerText text={texts.yours} then={order.map((id) => say(cards.find((card) => card.id === id)!)).join(' → ')} look="small" />
      <CheckButton text={texts.check} disabled={order.length !== correctOrder.length} onPress={() => onSubmit({ order })} />
    </View>
  );
}
