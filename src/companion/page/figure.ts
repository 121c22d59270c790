import type { Mark } from '../rigs/marks';
import type { Pose } from '../rigs/pose';
import { drawFigure, layersOf, type Part, type Rig } from '../rigs/rig';

/** Puts a companion into an SVG element; each new pose touches only the parts that differ from the last one. */
export function mountFigure(svg: SVGSVGElement, rig: Rig) {
  svg.innerHTML = drawFigure(rig);
  const elements = new Map([...svg.querySelectorAll<SVGGElement>('[data-part]')].map((element) => [element.dataset.part as Part, element]));
  const shown = new Map<Part, string>();
  const placed = new Map<Part, string>();

  return (pose: Pose, mark?: Mark) => {
    const layers = layersOf(rig, pose, mark);
    for (const [part, element] of elements) {
      const { transform, art } = layers[part];
      if (placed.get(part) !== transform) {
        element.setAttribute('transform', transform);
        placed.set(part, transform);
      }
      if (art !== undefined && shown.get(part) !== art) {
        element.innerHTML = art;
        shown.set(part, art);
      }
    }
  };
}
