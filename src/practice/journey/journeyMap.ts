/** The road of ten lessons over the hills, as wide as a phone. */
export const mapSize = { width: 400, height: 132 };

/** Where each lesson's stone lies. */
export const stones = Array.from({ length: 10 }, (_, index) => ({
  x: 34 + index * 36.5,
  y: Math.round((97 - index * 3.4 + Math.sin(index * 1.15 + 0.4) * 10) * 10) / 10,
}));

/**
 * One path through all the stones, worked out once when the module loads, as it does not depend on
 * progress.
 */
const road = stones
  .map(({ x, y }, index) => {
    const before = stones[index - 1];
    // The first piece comes in from beyond the left edge, at -14, so the road has no visible
    // start. For the first stone at 34, 100.9 it reads `M-14 108.9Q14 108.9 34 100.9`.
    if (!before) return `M-14 ${y + 8}Q${x - 20} ${y + 8} ${x} ${y}`;
    // Both control points lie halfway between the stones, one at each stone's height. The curve so
    // leaves a stone level and reaches the next one level, without a kink where two pieces meet.
    // Between 34 and 70.5 the middle is 52.25.
    const middle = (before.x + x) / 2;
    return `C${middle} ${before.y} ${middle} ${y} ${x} ${y}`;
  })
  .join('');

/**
 * The darker ellipse goes first and 3 units lower, so its lower rim shows as the stone's
 * thickness; the small light one comes last, up and to the left.
 */
const stone = ({ x, y }: (typeof stones)[number], done: boolean, weekEnds: boolean) => {
  const [edge, top, light] = done ? ['#D98F22', '#FBC95A', '#FFE9B0'] : ['#CDBE9F', '#FFFDF8', '#FFFFFF'];
  // The last stone of a week is wider, and the heights follow the width: 13 gives 9.36.
  const wide = weekEnds ? 13 : 10.5;
  return (
    `<ellipse cx="${x}" cy="${y + 3}" rx="${wide}" ry="${wide * 0.72}" fill="${edge}"/><ellipse cx="${x}" cy="${y}" rx="${wide}" ry="${wide * 0.72}" fill="${top}"/>` +
    `<ellipse cx="${x - wide * 0.3}" cy="${y - wide * 0.26}" rx="${wide * 0.34}" ry="${wide * 0.18}" fill="${light}"/>`
  );
};

/**
 * Drawn with its foot at the origin, so `x` and `y` say where it stands, and scaling does not lift
 * it off the ground.
 */
const tree = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M-2.5 0V-12H2.500V0Z" fill="#A97C52"/><circle cy="-20" r="12" fill="#76AE62"/><circle cx="-3" cy="-23" r="8" fill="#95C67C"/></g>`;
const flower = (x: number, y: number, tone: string) =>
  `<path d="M${x} ${y}v9" stroke="#76AE62" stroke-width="2"/><circle cx="${x}" cy="${y}" r="4" fill="${tone}"/><circle cx="${x}" cy="${y}" r="1.5" fill="#FFF3DF"/>`;

/**
 * SVG paints in the order written, so hills, road, stones and flag have to follow each other like
 * this. With 3 completed, stones 0 to 2 are golden; `index % 5 === 4` makes stones 4 and 9 wide,
 * which are lessons 5 and 10. The road is stroked twice, 25 and then 20 wide, which leaves an edge
 * of 2.5 on each side.
 */
export function journeyMapSvg(completed: number) {
  // The flag is placed from the last stone, so it moves along if the stones do. That stone lies at
  // 362.5, which puts the pole at 376.5, still within the width of 400.
  const end = stones.at(-1)!;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${mapSize.width} ${mapSize.height}" stroke-linecap="round" stroke-linejoin="round">
<rect width="400" height="132" fill="#E2F1F6"/><circle cx="38" cy="24" r="13" fill="#FBC95A"/><circle cx="35" cy="21" r="8" fill="#FFD978"/>
<path d="M118 34c0-10 15-12 18-3c9-5 17 3 12 9h-32c-5 0-4-6 2-6ZM262 20c0-8 12-10 15-2c7-4 14 2 10 7h-27c-4 0-3-5 2-5Z" fill="#FFFFFF"/>
<path d="M0 62C50 34 110 36 180 50S320 22 400 30V132H0Z" fill="#CFE7BF"/>${tree(196, 56, 0.9)}${tree(222, 55, 0.65)}${tree(92, 42, 0.7)}
<path d="M0 82C90 62 150 60 230 62S350 40 400 42V132H0Z" fill="#B4D99A"/>
<path d="${road}" fill="none" stroke="#E4CFAE" stroke-width="25"/><path d="${road}" fill="none" stroke="#F6E7CD" stroke-width="20"/>
${stones.map((one, index) => stone(one, index < completed, index % 5 === 4)).join('')}
<path d="M${end.x + 14} ${end.y + 4}V${end.y - 38}" stroke="#6F4C30" stroke-width="3.5"/><path d="M${end.x + 14} ${end.y - 38}L${end.x - 12} ${end.y - 30}L${end.x + 14} ${end.y - 21}Z" fill="#DC7088"/>
${flower(22, 118, '#EE8C66')}${flower(140, 119, '#8D70CB')}${flower(222, 112, '#DC7088')}${flower(318, 108, '#FBC95A')}${flower(342, 114, '#EE8C66')}
</svg>`;
}

/** Who travels: an ant through the English lessons, a tortoise through the Hindi ones. */
export const travellers = { 'en-IN': '🐜', 'hi-IN': '🐢' } as const;
