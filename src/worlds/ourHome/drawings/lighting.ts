/*
 * Builds one layer of SVG for the whole house from its switches and the places of its things:
 * darkness first, then the light of lamp, torch and candle over it, and smoke on top. It works in
 * house coordinates and expects torch, candle, pan and pot to exist in the home.
 */
import { path } from '../../../pictures/shapes';
import { contentsOf, isHidden, itemNamed, type Home } from '../home';
import { originOf, roomAt, roomHeight, rooms, roomWidth } from '../rooms';
import { stationAt } from '../stations';

/**
 * Room 0 has no switch and is never dark; any other room is dark as long as its flag is unset.
 */
const isDark = ({ state }: Home, room: number) => room > 0 && !state[`light${room as 1}`];
const glow = (x: number, y: number, radius: number, opacity: number) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#warmGlow)" opacity="${opacity}"/>`;

/** Veils over dark rooms, and whatever shines in them. */
export function lighting(home: Home) {
  const veils = rooms.filter(({ id }) => isDark(home, id)).map(({ id }) => {
    const { x, y } = originOf(id);
    return `<rect x="${x}" y="${y}" width="${roomWidth}" height="${roomHeight}" fill="#27304d" opacity=".44"/>`;
  });
  const lamp = stationAt('lamp');
  const torch = itemNamed(home, 'torch')!;
  const candle = itemNamed(home, 'candle')!;
  // The beam starts 18 units high at the lens and opens to 158 over a length of 210. It is
  // stronger when the torch itself is in a dark room.
  const beam = torch.lit && !isHidden(home, torch) ? path(`M${torch.x + 24} ${torch.y - 20}l210 -70v158l-210 -70Z`, '#FFE9B0', `opacity="${isDark(home, roomAt(torch.x, torch.y)) ? 0.46 : 0.15}"`) : '';
  const fumes = (['pan', 'pot'] as const).map((id) => {
    const vessel = itemNamed(home, id)!;
    // Smoke needs all three: the hob on, the vessel standing on it, and something burnt inside.
    const burns = home.state.hob && vessel.in === 'hob' && contentsOf(home, id).some(({ prep }) => prep === 'burnt');
    return burns ? `<g transform="translate(${vessel.x} ${vessel.y - 60})"><g class="steams">${path('M-20 0Q-30 -30 -8 -40Q-20 -70 8 -80Q34 -60 20 -36Q34 -10 14 0Z', '#55525F', 'opacity=".5"')}</g></g>` : '';
  });
  // The nested `svg` clips at the edges of the room, and its coordinates start at the room's
  // corner, so that corner is subtracted from the lamp's place.
  const bedroom = originOf(2);
  // No light comes through the wall.
  const lamplight = home.state.lamp ? `<svg x="${bedroom.x}" y="${bedroom.y}" width="${roomWidth}" height="${roomHeight}">${glow(lamp.x - bedroom.x + 36, lamp.y - bedroom.y + 30, 170, isDark(home, 2) ? 0.93 : 0.31)}</svg>` : '';
  return veils.join('') + lamplight + beam + (candle.lit && !isHidden(home, candle) ? glow(candle.x, candle.y - 36, 110, 0.84) : '') + fumes.join('');
}
