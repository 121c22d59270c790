import '../gathering.css';
import './pack.css';
import { element } from '../../../lib/page/element';
import { gathering, moves, type Gathered } from '../gathering';
import type { Kind } from '../kind';

const checks = Array.from({ length: 5 }, (_, column) => `<path fill="#F4A9BC" d="M${30 + column * 30} 14h15v15h-15ZM${15 + column * 30} 29h15v15h-15ZM${30 + column * 30} 44h15v15h-15Z"/>`).join('');
const behind = `<svg viewBox="0 0 200 150"><ellipse cx="100" cy="144" rx="92" ry="6" fill="#3B4A2C" fill-opacity=".25"/><rect x="8" y="4" width="184" height="76" rx="14" fill="#C98C52"/><rect x="15" y="11" width="170" height="66" rx="9" fill="#FFF1E6"/>${checks}<path fill="#7A4F2E" d="M8 66H192V92H8Z"/></svg>`;
const front = '<svg viewBox="0 0 200 150"><path fill="#DDA669" d="M4 80H196L190 132Q189 144 177 144H23Q11 144 10 132Z"/><path fill="#BD824C" d="M196 80L190 132Q189 144 177 144H156Q170 140 172 126L177 80Z"/><g fill="none" stroke="#B57A45" stroke-width="4" stroke-linecap="round" stroke-dasharray="14 11"><path d="M16 102H184"/><path stroke-dashoffset="12" d="M17 115H183"/><path d="M19 128H181"/></g><rect x="2" y="74" width="196" height="13" rx="6.5" fill="#EFC48D"/><g fill="#8A4B3A"><rect x="40" y="72" width="13" height="42" rx="5"/><rect x="147" y="72" width="13" height="42" rx="5"/></g><g fill="#F6C761"><rect x="38" y="98" width="17" height="9" rx="3"/><rect x="145" y="98" width="17" height="9" rx="3"/></g></svg>';

/** Pack what the companion asks for, and nothing else. */
export const pack: Kind<'pack', Gathered> = {
  look: 'place',
  begin: () => [],
  draw(scene) {
    const { items, targets } = scene.config;
    return gathering(scene, {
      label: 'Packing basket',
      className: 'hamper',
      behind,
      front,
      pieces: items,
      keyOf: (piece) => piece,
      whileEmpty: element('span', { class: 'pack-here' }, scene.words({ en: 'Pack here', hinglish: 'Yahaan rakho' })),
      ready() {
        const packed = scene.data.toSorted();
        if (packed.join() === targets.toSorted().join()) scene.win(packed);
        else scene.wrong();
      },
    });
  },
  nextMove({ element: drawn, config, data }) {
    const targets: readonly string[] = config.targets;
    const stranger = data.find((key) => !targets.includes(key));
    if (stranger) return moves.takeOut(drawn, stranger);
    const missing = targets.find((key) => !data.includes(key));
    return missing ? moves.putIn(drawn, missing) : moves.ready(drawn);
  },
};
