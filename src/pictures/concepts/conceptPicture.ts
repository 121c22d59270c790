import type { VisualPartOf } from '../../content/visualPart';
import { conceptSvg } from './conceptSvg';
import type { ConceptPictureSpec } from './spec';

function lazily(spec: ConceptPictureSpec, asked: boolean, label: string): VisualPartOf<'svg'> {
  let drawn: string | undefined;
  const draw = () => (drawn ??= conceptSvg(spec, asked ? { assessment: true } : { teaching: true }));
  const size = (side: 0 | 1) => Number(/viewBox="0 0 (\S+) ([^"]+)"/.exec(draw())![side + 1]);
  return {
    type: 'svg',
    get xml() {
      return draw();
    },
    get width() {
      return size(0);
    },
    get height() {
      return size(1);
    },
    label,
  };
}

/** A teaching idea as a picture of a lesson. It is drawn when it is first shown: hundreds of them wait in the lessons. */
export const conceptPicture = (label: string, spec: ConceptPictureSpec) => lazily({ ...spec, label }, false, label);

/** The same for a question: its words tell what is seen and never the answer. */
export const askedPicture = (spec: ConceptPictureSpec) => lazily(spec, true, 'Picture to explore');
