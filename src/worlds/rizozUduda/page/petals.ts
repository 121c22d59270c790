/*
 * Adds 22 petals to an element, animates each one up and then down past its start, and removes it
 * when its animation ends.
 */
import { element } from '../../../lib/page/element';
import { paints } from '../drawings/paint';

const count = 22;

/** A handful of petals, thrown up from the mat. */
export function scatterPetals(over: HTMLElement) {
  const { width, height } = over.getBoundingClientRect();
  for (let index = 0; index < count; index += 1) {
    const petal = element('i', { class: 'petal', 'aria-hidden': 'true', style: `background:${paints[index % paints.length]!.face}` });
    // The petals are spread evenly over 95% of the width, then moved by up to 20 pixels either
    // way. On a mat 400 wide the first goes to about -190 and the last to about 190.
    const across = (index / (count - 1) - 0.5) * width * 0.95 + (Math.random() - 0.5) * 40;
    const up = height * (0.25 + Math.random() * 0.35);
    const spin = (Math.random() - 0.5) * 900;
    over.append(petal);
    // Filling backwards holds a petal small at its start until its delay is over.
    petal.animate(
      [
        { transform: 'translate(0,0) scale(.4)', opacity: 1, easing: 'cubic-bezier(.2,.8,.5,1)' },
        { offset: 0.35, transform: `translate(${across * 0.75}px,${-up}px) rotate(${spin * 0.4}deg)`, opacity: 1, easing: 'cubic-bezier(.5,0,.8,.7)' },
        { transform: `translate(${across}px,${height * 0.4}px) rotate(${spin}deg)`, opacity: 0 },
      ],
      { duration: 1150 + Math.random() * 350, delay: 330 + Math.random() * 120, fill: 'backwards' },
    ).onfinish = () => petal.remove();
  }
}
