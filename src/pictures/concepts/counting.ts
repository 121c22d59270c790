/*
 * Lays out groups of things on a grid of cards and reports the width the picture needs. One size
 * is worked out from the fullest group and used for all, then each thing is placed around the
 * middle of its cell. A count running through the groups delays the animated rings, so counting
 * goes on from one card to the next. The keyframes of the rings are added by conceptSvg, which
 * also finds groups and units by the data attributes written here.
 */
import { sum } from '../../lib/sum';
import { objectAt } from '../objects/pictureSvg';
import { escapeText } from '../svgText';
import { countName } from './motion';
import { card, wrappedText } from './pieces';
import type { Drawing, Drawn } from './spec';

/** How wide each thing is in its own drawing. */
const widths: Readonly<Record<string, number>> = { 'counting-block': 82, apple: 90, star: 113, strawberry: 82, butterfly: 94, bird: 96 };

/** Things to count, each group on a card of its own. All are drawn alike, as large as the fullest group allows. */
export function counting({ spec, asked, hindi, animated }: Drawing): Drawn {
  const { object = 'counting-block', groupColors = [], labels } = spec;
  const groups = spec.groups ?? [spec.count ?? 3];
  // Up to three groups share a row, four stand two by two, and more use three columns.
  const columns = groups.length <= 3 ? groups.length : groups.length === 4 ? 2 : 3;
  const rows = Math.ceil(groups.length / columns);
  // At least 1, so that empty groups do not lead to a division by zero.
  const most = Math.max(1, ...groups);
  const total = sum(groups);
  const blocks = object === 'counting-block';
  // From 24 blocks on there are three across instead of four, and the smaller divisor in scale
  // makes each block fill more of its place.
  const dense = total >= 24 && blocks;
  const across = Math.min(most, dense ? 3 : 4);
  const down = Math.ceil(most / across);
  // A single small group gets a narrower picture: 300 for two things, 420 for three, and four
  // would need 540 but stop at 480.
  const width = groups.length === 1 && most <= 4 ? Math.min(480, Math.max(208, 120 * across + 60)) : 480;
  const cellWidth = (width - 36) / columns;
  const cellHeight = 224 / rows;
  // A question leaves the captions out and uses their 30 units for the things.
  const captioned = labels !== undefined && !asked;
  const area = captioned ? cellHeight - 30 : cellHeight;
  // Two blocks have a cell of 264: (264 - 28) / 2 = 118 for each, and 0.88 of it, 103.84, is the
  // size. The rest is the gap, so pitch is 118 again.
  const size = Math.min(144, ((cellWidth - 28) / across) * 0.88, ((area - 16) / down) * 0.88);
  const pitch = size / 0.88;
  const scale = size / (dense ? 75 : blocks ? 90 : 160);
  const seconds = Math.max(2, 0.8 * total);
  const name = hindi ? 'गिनने की वस्तु' : blocks && !spec.object ? 'Wooden counting block' : object;

  let before = 0;
  const drawn = groups.map((count, group) => {
    const left = 18 + (group % columns) * cellWidth;
    const top = 14 + Math.floor(group / columns) * cellHeight;
    const color = groupColors[group];
    const units = Array.from({ length: count }, (_, unit) => {
      // Centres the columns on the cell: three in a row get -1, 0 and 1. A last row that is not
      // full starts at the left like the others.
      const right = (unit % across) - (Math.min(across, count) - 1) / 2;
      const lower = Math.floor(unit / across) - (Math.ceil(count / across) - 1) / 2;
      const ring = `<circle class="tm-motion-count-ring" r="${0.32 * size + 4}" fill="none" stroke="#b88743" stroke-width="2" style="animation:${countName(total)} ${seconds}s ease-in-out ${0.8 * (before + unit)}s infinite"/>`;
      return (
        `<g data-unit="true"${color ? ` data-color="${escapeText(color)}"` : ''} role="img" aria-label="${escapeText(color ? `${color} ${name}` : name)}" transform="translate(${left + cellWidth / 2 + right * pitch} ${top + (area - 10) / 2 + 2 + lower * pitch})">` +
        `${objectAt(object, 0, 0, scale, color)}${animated ? ring : ''}</g>`
      );
    });
    // Raised only after the units are drawn, as their delays count the things of earlier groups.
    before += count;
    const label = captioned && labels[group];
    return (
      `<g data-group="${group}" data-quantity="${count}" role="group" aria-label="${hindi ? 'समूह' : 'Group'} ${group + 1}">` +
      `${card(left + 5, top, cellWidth - 10, cellHeight - 10, group % 2 ? '#fcf4e2' : '#eef6ed')}${units.join('')}${label ? wrappedText(left + cellWidth / 2, top + cellHeight - 18, label, 19, cellWidth - 20) : ''}</g>`
    );
  });
  // Wide enough for each thing to be 24 pixels across, and never under 180. A thing without an
  // entry in widths is taken as 64 wide.
  return { body: drawn.join(''), width, required: Math.max(180, Math.ceil((24 * width) / ((widths[object] ?? 64) * scale))) };
}
