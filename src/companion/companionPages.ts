import { Asset } from 'expo-asset';

const pages = {
  '3d': require('../../generated/pages/companion-stage.html'),
  dot: require('../../generated/pages/companion-dot-stage.html'),
  fox: require('../../generated/pages/companion-fox-stage.html'),
} as const satisfies Record<string, number>;

const families: Readonly<Record<string, keyof typeof pages>> = { 'space-fox': 'fox', rupo: 'dot', uvi: 'dot' };

/** The packaged page on which a companion lives. */
export const companionPage = (buddyId: string): number => pages[families[buddyId] ?? '3d'];

/** Brings the pages to the device before anyone meets a companion. One that fails is asked for again when it is shown. */
export function preloadCompanionRenderers() {
  for (const family of ['3d', 'dot'] as const) Asset.fromModule(pages[family]).downloadAsync().catch(() => undefined);
}
