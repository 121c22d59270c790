/** What rolls out of one room rolls into the next. Nothing is ever lost. */
import { clamp } from '../../../lib/clamp';
import { explorerSpec } from '../things/catalogue';
import { TARGET_X } from '../things/family';
import { JHEIGHT, JWIDTH, markExchanged, mostBodies, type JourneyBody, type JourneyChunk } from './chunk';

/** The rooms that something may roll into. */
export type OpenChunks = Pick<ReadonlyMap<string, JourneyChunk>, 'get'>;

export const cellAt = (x: number, y: number) => `${Math.floor(x / JWIDTH)},${Math.floor(y / JHEIGHT)}`;

/** Answers the room that holds the body now. */
export function transferJourneyBody(chunks: OpenChunks, source: JourneyChunk, body: JourneyBody) {
  const x = source.x + body.x;
  const target = chunks.get(cellAt(x, body.y));
  if (!target || target === source || target.bodies.length >= mostBodies) return source;
  source.bodies = source.bodies.filter((other) => other !== body);
  body.x = x - target.x;
  // An animal keeps its way.
  if (body.catalogState) body.catalogState[TARGET_X] += explorerSpec(body.catalogId)?.family === 'animal' ? source.x - target.x : 0;
  body.soundCellX = target.x;
  target.bodies.push(body);
  markExchanged(source, target);
  return target;
}

/** After each step. Where the next room is closed or full, a body stays at the edge. */
export function keepBodiesInside(chunks: OpenChunks, chunk: JourneyChunk) {
  for (const body of [...chunk.bodies]) {
    const isInside = body.x >= 0 && body.x < JWIDTH && body.y >= chunk.y && body.y < chunk.y + JHEIGHT;
    if (isInside || body.held || transferJourneyBody(chunks, chunk, body) !== chunk) continue;
    const [x, y] = [clamp(body.x, body.r, JWIDTH - body.r), clamp(body.y, chunk.y + body.r, chunk.y + JHEIGHT - body.r)];
    if (x !== body.x) body.vx *= -body.bounce;
    if (y !== body.y) body.vy *= -body.bounce;
    Object.assign(body, { x, y });
  }
}
