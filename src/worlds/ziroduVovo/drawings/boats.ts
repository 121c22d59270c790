/*
 * Draws one district's river traffic from back to front: net, ferry with those aboard, gull,
 * dinghy, buoy, and last the glow of a ferry that waits. Positions come from the rules for the
 * current clock and state, and nothing in the harbour is changed here. The ferry's place is worked
 * out first, since its passengers and the wash that rocks dinghy and buoy depend on it.
 */
import type { Surface } from '../../../lib/page/pathArt';
import type { Point } from '../../../lib/page/touch';
import type { HarborDistrict } from '../land/district';
import { northShore } from '../land/lines';
import { dinghyAt, ferryAt, gullAt } from '../rules/ferry';
import { anim, state, type Harbor } from '../rules/harbor';
import { bob, type HarborItem } from '../rules/items';
import { signalOf } from '../rules/touchables';
import { drawWaitingGlow } from './bridge';
import { drawAboard } from './crowd';
import { drawBuoy, drawDinghy, drawFishingNet, drawGull, drawSmoke, drawWake } from './river';
import { drawFerry, drawReflection } from './vehicles';

/** What floats on a district's river, and the gull that travels along. */
export function drawBoats(surface: Surface, harbor: Harbor, district: HarborDistrict, aboard: readonly HarborItem[], isSeen: (x: number, y: number) => boolean) {
  const { clock: time } = harbor;
  const motion = anim(harbor, district);
  const now = state(harbor, district);
  const shore = district.y + northShore(district.x + 8, district.row);
  if (isSeen(district.x + 8, shore)) drawFishingNet(surface, district.x + 8, shore, time);
  const ferry = ferryAt(harbor, district);
  const sails = now.sailing && !motion.waits;
  // The wash of a passing ferry rocks what floats.
  const washes = ({ x }: Point) => sails && Math.abs(ferry.x - x) < 85;
  // Swell and dip move the hull only; reflection and wake stay at `ferry.y`, on the water.
  const y = ferry.y + bob(harbor, district) + motion.dip.depth;
  drawReflection(surface, ferry.x, ferry.y, 1);
  if (sails) drawWake(surface, ferry.x, ferry.y, now.dir, time);
  drawSmoke(surface, ferry.x, y, now.dir, time, sails);
  // The hull sways by up to 0.018 either way, and a dip tilts it against its direction: a depth of
  // 5 with `dir` 1 adds -0.03.
  drawFerry(surface, ferry.x, y, now.dir, 0.018 * Math.sin(1.3 * time) + motion.dip.depth * 0.006 * -now.dir, () => {
    for (const item of aboard) drawAboard(surface, harbor, item, ferry);
  }, district.style);
  const gull = gullAt(harbor, district);
  const goal = now.gullOnBoat ? 1 : 0;
  // `motion.gull` runs between 0 on shore and 1 on the boat, so the gull is in flight until it
  // reaches its goal. Only a settled gull, at exactly 1, bobs with the ferry.
  const flies = motion.gull !== goal;
  drawGull(surface, gull.x, gull.y + (motion.gull === 1 ? bob(harbor, district) : 0), flies && !goal ? -1 : 1, flies, time);

  // They float nearer to us than the ferry, which passes behind them.
  const dinghy = dinghyAt(harbor, district);
  drawDinghy(surface, dinghy.x, dinghy.y, motion.dinghyDir, time, now.sail || motion.wind > 0.6 || washes(dinghy));
  const { buoy } = district;
  // The wash rings the buoy at 0.4 at least, but never softens a stronger ringing.
  if (isSeen(buoy.x, buoy.y)) drawBuoy(surface, buoy.x, buoy.y, Math.max(motion.ringing, washes(buoy) ? 0.4 : 0), time);
  if (motion.waits) drawWaitingGlow(surface, signalOf(district), time);
}
