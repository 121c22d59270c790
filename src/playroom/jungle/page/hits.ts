/** Everybody in sight, for keyboards and screen readers: unseen buttons that follow them. */
import { element } from '../../../lib/page/element';
import type { Touch } from '../../../lib/page/touch';
import { N_SPECIES } from '../rules/species';
import { engine } from './engine';
import type { Finding } from './finding';
import { animals, camera, placeOf, sites } from './jungle';
import type { Met, Touching } from './touching';

export function createHits(layer: HTMLElement, touch: Touch, finding: Finding, touching: Touching) {
  const buttons = new Map<string, HTMLButtonElement>();
  return () => {
    const now = new Set<string>();
    function show(id: string, label: string, met: Met, at: { x: number; y: number }) {
      if (at.x < 0 || at.x > camera.width || at.y < 0 || at.y > camera.height) return;
      now.add(id);
      let button = buttons.get(id);
      if (!button) {
        button = element('button', { 'aria-label': label });
        touch.hearClicks(button, () => touching.tap(met, placeOf('site' in met ? met.site.primary : (met as { animal: typeof animals[number] }).animal), false));
        buttons.set(id, button);
        layer.append(button);
      }
      button.style.transform = `translate(${Math.round(at.x - 28)}px,${Math.round(at.y - 48)}px)`;
    }
    for (const animal of animals) if (engine.nFound(animal)) show(animal.id, N_SPECIES[animal.kind].name, { animal }, placeOf(animal));
    for (const site of sites) if (!finding.isFound(site.key)) show(site.key, engine.nSiteLabel(site), { site }, placeOf(site.primary));
    for (const [id, button] of buttons) {
      if (now.has(id)) continue;
      button.remove();
      buttons.delete(id);
    }
  };
}
