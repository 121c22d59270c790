/** Answers the steps of the workbook by touch, rightly or as a child might go wrong. */
import { expect, type Locator, type Page } from '@playwright/test';
import type { WorkbookInteractionSpec, WorkbookPart } from '../src/content/workbook/interaction';
import type { WorkbookLanguage } from '../src/content/workbook/narration';
import { fingersOn } from './fingers';

/** Varumi is heard in every line, but nobody waits for her. */
export const hastenVoices = (page: Page) =>
  page.addInitScript(() => {
    // The browser's own property is kept, so that the new setter can still pass the rate on.
    const pace = Object.getOwnPropertyDescriptor(HTMLMediaElement.prototype, 'playbackRate')!;
    const hasten = function (this: HTMLMediaElement, rate: number) {
      // Speeds are multiplied by 16 but never go above 16: 0.5 becomes 8, while 1 and 1.25 both
      // become 16. Browsers may refuse a higher rate.
      pace.set!.call(this, Math.min(rate * 16, 16));
    };
    Object.defineProperty(HTMLMediaElement.prototype, 'playbackRate', { ...pace, set: hasten });
  });

/** A brisk finger that waits only before it taps where it has just been: of two quick taps on one spot the app hears the first. */
export function childsFinger(page: Page) {
  // The memory of recent taps belongs to one finger, so a test should make a single one per page
  // and use it throughout.
  let taps: readonly { x: number; y: number; time: number }[] = [];
  return async (thing: Locator) => {
    // What the last tap moved has come to rest.
    await thing.tap({ trial: true });
    // Measured only after the trial, since the position decides whether this tap counts as the
    // same spot.
    const { x: left, y: top, width, height } = (await thing.boundingBox())!;
    const [x, y] = [left + width / 2, top + height / 2];
    taps = taps.filter(({ time }) => Date.now() - time < 400);
    const before = taps.findLast((tap) => Math.hypot(tap.x - x, tap.y - y) < 50);
    // Only taps of the last 400 ms within 50 pixels matter, and the latest of them counts. If it
    // was 150 ms ago, the finger waits another 250; a tap elsewhere goes ahead at once.
    if (before) await page.waitForTimeout(before.time + 400 - Date.now());
    await thing.tap();
    taps = [...taps, { x, y, time: Date.now() }];
  };
}

interface Hand {
  page: Page;
  tap: ReturnType<typeof childsFinger>;
  language: WorkbookLanguage;
  /** Called when everything is chosen, before it is given away. */
  onReady: () => Promise<unknown>;
}

/**
 * Chooses the touches from the step's kind and ends by giving the answer in. The step must already
 * be open and ready to be answered. Button names are looked up in the language of the page, so
 * language has to agree with what is shown.
 */
export async function answerStep({ page, tap, language, onReady }: Hand, spec: WorkbookInteractionSpec, right: boolean) {
  const { kind, stepId, parts, order = [], correctOrder = [], pairCounts: [toys, places] = [0, 0], buildObjects } = spec;
  const say = (en: string, hi: string) => (language === 'hi' ? hi : en);
  // Several buttons may share a name, one for each mat or part; place picks among them, counting
  // from 0.
  const touch = (name: string, place = 0) => tap(page.getByRole('button', { name, exact: true }).nth(place));
  const finish = async (en: string, hi: string) => {
    await onReady();
    await touch(say(en, hi));
  };
  /** Only the first part goes wrong: all of them have to be right. */
  const wanted = ({ id, choices, correct }: WorkbookPart) =>
    right || id !== parts[0]!.id ? choices.filter((choice) => correct.includes(choice.id)) : choices.filter((choice) => !correct.includes(choice.id)).slice(0, 1);

  switch (kind) {
    case 'plant':
      // Here the tap on the plant is itself the answer, so onReady has to come before it and there
      // is no check button.
      await onReady();
      return touch(right ? say('roots', 'जड़ें') : say('leaves', 'पत्तियाँ'));

    case 'parts':
      for (const [index, part] of parts.entries()) {
        for (const choice of wanted(part)) {
          // Points on a line are named by their number, not by the choice's own words, and zero
          // has a name of its own.
          if (part.pointLine) await touch(choice.id === '0' ? say('Endpoint zero', 'सिरा शून्य') : `${say('Point', 'बिंदु')} ${choice.id}`);
          else await touch(choice[language]);
        }
        // Next part is touched between parts only; after the last one comes the check.
        if (index < parts.length - 1) await touch(say('Next part', 'अगला भाग'));
      }
      return finish('Check my response', 'मेरा जवाब जाँचें');

    case 'order': {
      // The order is copied before it is turned round, because reverse would change the spec
      // itself.
      const cards = right ? correctOrder : [...correctOrder].reverse();
      for (const id of cards) await touch(order.find((card) => card.id === id)![language]);
      return finish('Check my order', 'मेरा क्रम जाँचें');
    }

    case 'pairing':
      for (let toy = 0; toy < toys; toy += 1) {
        await touch(`${say('Toy', 'खिलौना')} ${toy + 1}`);
        // With 4 toys and 3 places, toys 1 to 3 go to places 1 to 3 and toy 4 has none. Done
        // wrongly, the first three all go to place 1.
        await touch(toy < places ? `${say('Place', 'जगह')} ${right ? toy + 1 : 1}` : say('This toy has no place', 'इस खिलौने की जगह नहीं'));
      }
      return finish('Check the pairs', 'जोड़ियाँ जाँचें');

    case 'allocation':
      // One toy goes on the first mat and three on the second. That makes 4 together, and 3 is the
      // wrong total.
      for (const mat of [0, 1, 1, 1]) await touch(say('Put next toy here', 'अगला खिलौना यहाँ रखो'), mat);
      await touch(right ? '4' : '3');
      return finish('Check my groups', 'मेरे समूह जाँचें');

    case 'build':
      for (const [index, part] of parts.entries()) {
        const id = wanted(part)[0]!.id;
        // The same id is either a number to tap or a count: '3' becomes three touches of Add one
        // in that part's own place.
        if (buildObjects![index] === 'number') await touch(id);
        else for (let count = 0; count < Number(id); count += 1) await touch(say('Add one', 'एक जोड़ो'), index);
      }
      return finish('Check what I built', 'जो बनाया उसे जाँचें');

    case 'construct':
      await touch(say('Place a square', 'चौकोर रखो'));
      await touch(say('Place a star', 'तारा रखो'));
      await touch(right ? say('Above the square', 'चौकोर के ऊपर') : say('Below the square', 'चौकोर के नीचे'));
      return finish('Check my construction', 'मेरी बनाई आकृति जाँचें');

    case 'fold-observe': {
      if (spec.predictionFirst) await touch(say('Not sure', 'पक्का नहीं'));
      // The first step ends with the prediction, for which 'Not sure' will do, so right makes no
      // difference there.
      if (stepId.endsWith('S01')) return finish('Record my prediction', 'मेरा अंदाज़ा दर्ज करें');
      if (spec.predictionFirst) await touch(say('Open the pictured sheet', 'चित्र का कागज़ खोलें'));
      // The right answer is Vertical in the step ending in S02 and Horizontal in the others; a
      // wrong answer swaps the two.
      await touch(right === stepId.endsWith('S02') ? say('Vertical', 'खड़ी') : say('Horizontal', 'आड़ी'));
      return finish('Record what I observed', 'जो देखा उसे दर्ज करें');
    }

    case 'observation':
      await touch(say('A visible leaf', 'दिखाई देती पत्ती'));
      if (stepId.endsWith('S02')) {
        await touch(say('I saw this in my observation', 'यह मैंने देखा'));
        // The same statements are offered a second time, hence place 1. The first is always
        // answered alike, and only the second can go wrong.
        if (right) await touch(say('The teaching model explained this', 'यह सीखने वाले मॉडल ने समझाया'), 1);
        else await touch(say('I saw this in my observation', 'यह मैंने देखा'), 1);
      }
      return finish('Record this picture observation', 'चित्र की यह देखी बात दर्ज करें');

    case 'trace': {
      const plant = page.getByLabel(say('Draw the water path on the plant.', 'पौधे के चित्र पर पानी का रास्ता बनाओ।'));
      // Scrolling comes before measuring, since the box is given relative to the window and the
      // finger would otherwise miss the plant.
      await plant.scrollIntoViewIfNeeded();
      const { x, y, width } = (await plant.boundingBox())!;
      // Both directions are scaled by the width, from a drawing 360 units wide. The way runs
      // upwards, from 300 down to 150; the wrong answer draws the same points from the top.
      const way = [[200, 300], [192, 260], [185, 230], [184, 190], [188, 150]].map(([across, down]) => ({ x: x + (across! * width) / 360, y: y + (down! * width) / 360 }));
      const { draw } = await fingersOn(page);
      await draw(0, right ? way : way.reverse());
      // The check button opens once the drawn path has been taken in, and only then is the answer
      // ready to give.
      await expect(page.getByRole('button', { name: say('Check my path', 'मेरा रास्ता जाँचें') })).toBeEnabled();
      return finish('Check my path', 'मेरा रास्ता जाँचें');
    }
  }
}
