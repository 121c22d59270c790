import type { CSSProperties, ReactNode } from 'react';

interface CardRoomProps {
  /** On a full page of the shelf: the cards of its last page are as large as all others. */
  cards: number;
  rows: number;
  children: ReactNode;
}

/** Where cards stand, as large as the window lets them. */
export const CardRoom = ({ cards, rows, children }: CardRoomProps) => (
  <div className="week-room" style={{ '--columns': Math.ceil(cards / rows) || 1, '--rows': rows } as CSSProperties}>
    <div className="week-cards">{children}</div>
  </div>
);
