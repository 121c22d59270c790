import harborTownDocument from '../../../generated/pages/ziroduVovo';
import { scriptJson } from '../../lib/page/json';
import { readHarborScene, type HarborBoot } from './scene';

/** The harbour as this child left its sound. The app shows its own way back, so the page keeps only the sound button. */
export function harborDocument(scene: unknown, language: 'en' | 'hi') {
  const { muted, legacy } = readHarborScene(scene);
  const boot: HarborBoot = { scene: { version: 1, muted }, language, freshVisit: true, replaceLegacyScene: legacy };
  return harborTownDocument.replace('/*HARBOR_BOOT*/null', () => scriptJson(boot)).replace(/<nav\b/, '<nav class="hosted-tools"');
}
