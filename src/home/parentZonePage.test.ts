/*
 * Checks what becomes of each kind of address that the parents' page can lead to, from its own
 * page to foreign schemes.
 */
import { expect, test, vi } from 'vitest';
import { parentZoneVisit } from './parentZonePage';

// Vitest lifts this above the imports, so the origin is already replaced when the page's module
// loads.
vi.mock('../platform/serviceOrigin', () => ({ serviceOrigin: 'https://api.tembari.example', allowsLocalService: false }));

const origin = 'https://api.tembari.example';

test.each([
  [`${origin}/api/parent-community/app`, 'show'],
  ['about:blank', 'show'],
  [`${origin}/login?next=/`, 'failed'],
  [`${origin}/api/parent-community/app?page=2`, 'refused'],
  [`${origin}/`, 'refused'],
  [`${origin}.elsewhere.example/login`, 'outside'],
  ['http://families.example/ideas', 'outside'],
  ['mailto:ideas@families.example', 'outside'],
  ['tel:+911800000000', 'outside'],
  ['market://details?id=example', 'refused'],
  ['intent://scan/#Intent;scheme=zxing;end', 'refused'],
  ['javascript:alert(1)', 'refused'],
  ['file:///sdcard/photo.jpg', 'refused'],
])('%s: %s', (address, visit) => expect(parentZoneVisit(address)).toBe(visit));
