/*
 * Holds worldKind against the whole list of places and their styles, so that a place which gains
 * or loses its restlessness is noticed here.
 */
import { expect, test } from 'vitest';
import { ALL_ENVS } from '../land/planets';
import { SCENE_STYLE } from '../land/styles';
import { worldKind } from './active';

test('lava, storm and dust are where they belong, and the quiet places are quiet', () => {
  // Storms are listed by planet, as several places share one; the Set drops the repeats, and the
  // 16 below counts the places themselves.
  const placesOf = (kind?: string) => ALL_ENVS.filter((env) => worldKind(env, SCENE_STYLE[env.id]!) === kind).map(({ id, planet }) => (kind === 'storm' ? planet : id));
  expect(placesOf('lava').sort()).toEqual(['earthvolcano', 'lavariver', 'maat']);
  expect([...new Set(placesOf('storm'))].sort()).toEqual(['jupiter', 'neptune', 'saturn', 'uranus']);
  expect(placesOf('dust').sort()).toEqual(['dustplains', 'mpolar', 'olympus', 'sahara', 'valles']);
  expect(placesOf('storm')).toHaveLength(16);
});
