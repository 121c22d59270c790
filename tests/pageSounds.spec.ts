/** What is really heard of the worlds: each has a speaker of its own in its page. */
import { expect, test, type Page } from '@playwright/test';
import duradovuPage from '../generated/pages/duradovu';
import journeyPage from '../generated/pages/journey';
import ziroduVovoPage from '../generated/pages/ziroduVovo';
import { injectWorldDocument } from '../src/playroom/worldDocument';
import { deruvozoReraDocument } from '../src/worlds/deruvozoRera/deruvozoReraDocument';
import { dinosaurDocument } from '../src/worlds/dinosaurWorld/dinosaurWorldDocument';
import { ourHomeDocument } from '../src/worlds/ourHome/ourHomeDocument';
import { rodaviDiviriDocument } from '../src/worlds/rodaviDiviri/rodaviDiviriDocument';

/** The app's bridge lets a playroom page be heard, or not. */
const gardenOfRooms = injectWorldDocument(journeyPage, { startWorld: 'journey', language: 'en', memory: {} });
const duradovu = injectWorldDocument(duradovuPage, { startWorld: 'duradovu', startIsland: 'frog', language: 'en', memory: {} });
const worlds = { gardenOfRooms, duradovu, deruvozoReraDocument, dinosaurDocument, ourHomeDocument, rodaviDiviriDocument, ziroduVovoPage };

/** Listens in front of the page's loudspeaker. */
function listen() {
  const connect = AudioNode.prototype.connect as (this: AudioNode, to: AudioNode) => AudioNode;
  const ears: AnalyserNode[] = [];
  AudioNode.prototype.connect = function (this: AudioNode, to: AudioNode) {
    if (to instanceof AudioDestinationNode) {
      const ear = new AnalyserNode(this.context);
      connect.call(this, ear);
      ears.push(ear);
    }
    return connect.call(this, to);
  } as typeof AudioNode.prototype.connect;
  const isLoud = (ear: AnalyserNode) => {
    const samples = new Float32Array(ear.fftSize);
    ear.getFloatTimeDomainData(samples);
    return ear.context.state === 'running' && samples.some((sample) => Math.abs(sample) > 0.002);
  };
  Object.assign(window, { isHeard: () => ears.some(isLoud) });
}

const isHeard = (page: Page) => page.evaluate('isHeard()');

for (const [name, document] of Object.entries(worlds)) {
  test(`${name} answers a touch, and is silent while the app is away`, async ({ page }) => {
    await page.evaluate(listen);
    await page.setContent(document);
    const touch = async () => {
      // Things stand elsewhere in each world; somewhere in the middle something answers.
      for (const y of [300, 400, 500, 600]) await page.touchscreen.tap(180, y);
    };
    const answers = () => expect(async () => {
      await touch();
      await expect.poll(() => isHeard(page), { intervals: [20], timeout: 1000 }).toBe(true);
    }).toPass();
    await answers();
    await touch();
    await page.evaluate(() => window.TembariHostLifecycle!(false));
    // Nothing that was still being read begins now.
    for (let moment = 0; moment < 10; moment += 1) {
      await page.waitForTimeout(40);
      expect(await isHeard(page)).toBe(false);
    }
    await page.evaluate(() => window.TembariHostLifecycle!(true));
    await answers();
  });
}
