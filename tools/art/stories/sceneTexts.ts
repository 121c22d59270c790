import { atlasGridOf } from '../../../src/content/stories/scenes/scenePlans';
import { escapeText } from '../../../src/pictures/svgText';
import { illustrated } from './artists';
import { wide } from './storyArt';

const frame = { width: 640, height: 400 };

/** A text with letters beyond Latin takes twice the room on phones, so they are written by number. */
const latin = (text: string) => text.replace(/[^ -~]/gu, (letter) => `&#${letter.codePointAt(0)};`);

/** The scenes as the app carries them in text, by the file names that the plans give. */
export const sceneTexts = () =>
  illustrated.flatMap(([plan, { scenes }]) =>
    plan.scenes.flatMap(({ image, alt }, index) => {
      if (!image) return [];
      const scale = frame.width / wide;
      const top = (frame.height - (wide / atlasGridOf(plan).cellAspectRatio) * scale) / 2;
      const name = image.split('/').at(-1)!;
      const clip = name.replace('.svg', '');
      // Ends and corners are round for the whole drawing, not line by line.
      const drawing = scenes[index]!.replace(/ stroke-linecap="round" stroke-linejoin="round"/g, '').replace(/ +\/>/g, '/>');
      const svg =
        `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 640 400" role="img"><title>${latin(escapeText(alt))}</title><rect width="640" height="400" rx="24" fill="#FFF6E6"/>` +
        `<clipPath id="${clip}"><rect width="640" height="400" rx="24"/></clipPath><g clip-path="url(#${clip})"><g transform="translate(0 ${top.toFixed(1)}) scale(${scale.toFixed(4)})" stroke-linecap="round" stroke-linejoin="round">${drawing}</g></g></svg>`;
      return [[name, svg] as const];
    }),
  );
