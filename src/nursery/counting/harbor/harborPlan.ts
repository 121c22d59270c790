/** Where everything in the harbour lies, in points of the window. */
import type { LayoutRectangle } from 'react-native';
import type { Spot } from '../../../lib/fingerAreas';

/** The drawing of the boat and, on it, of one parcel. */
const boatBox = { width: 300, height: 145 };
const cargo = { x: 55, y: 54, step: 33, size: 45 };
const slot = { size: 92, gap: 8 };
/** The least that boat and quay need. */
const harbor = { width: 308, height: 248 };

export function harborPlan(room: LayoutRectangle) {
  const unit = Math.min(room.width / harbor.width, room.height / harbor.height);
  const middle = room.x + room.width / 2;
  const quay = room.y + room.height - 40 * unit;
  const spare = room.height - harbor.height * unit;
  const size = slot.size * unit;
  const boat = {
    x: middle - (boatBox.width / 2) * unit,
    // With room to spare the boat lies further out.
    y: quay - 190 * unit - spare * 0.34,
    width: boatBox.width * unit,
    height: boatBox.height * unit,
  };
  return {
    unit,
    boat,
    /** Where the sea begins, and where it ends. */
    horizon: boat.y + 74 * unit,
    quay,
    slots: [0, 1, 2].map((place) => ({
      x: middle + ((place - 1) * (slot.size + slot.gap) - slot.size / 2) * unit,
      y: room.y + room.height - size - 8 * unit,
      size,
    })),
    /** On the boat, in its own points. */
    cargo: (place: number) => ({ x: (cargo.x + cargo.step * place) * unit, y: cargo.y * unit, size: cargo.size * unit }),
  };
}

/** A small hand lets go a little before or beside the deck. */
const reach = 14;

export const isOnDeck = ({ boat }: Pick<ReturnType<typeof harborPlan>, 'boat'>, { x, y }: Spot) =>
  x > boat.x - reach && x < boat.x + boat.width + reach && y > boat.y - reach && y < boat.y + boat.height + reach;
