import sharp from 'sharp';
import { NURSERY_ACTIVITIES } from '../../src/content/nursery/plan';
import { nurseryCoverSvg } from '../../src/nursery/covers';

/** What is still to come lies in a morning mist. */
const mist = '<path fill="#FFFDF8" fill-opacity=".4" d="M0 0H128V80H0Z"/>';

/** The covers of locked cards as pictures of a few hundred bytes each, which cost nothing to draw. */
export const lockedCards = () =>
  Promise.all(
    NURSERY_ACTIVITIES.map(async (activity) => {
      const scene = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 128 80">${nurseryCoverSvg(activity)}${mist}</svg>`;
      const picture = await sharp(Buffer.from(scene)).resize(96, 60).flatten({ background: '#FFFFFF' }).jpeg({ quality: 50, mozjpeg: true }).toBuffer();
      return [activity.id, `data:image/jpeg;base64,${picture.toString('base64')}`] as const;
    }),
  );
