/** What the child packs into, 200 × 150 each: the far side, and the near side that hides the feet of what lies inside. */
import { round } from '../../pictures/svgText';

/**
 * Both sides share this view box, so at the same size and place they line up exactly.
 */
const drawn = (art: string) => `<svg viewBox="0 0 200 150"><g ${round}>${art}</g></svg>`;
/**
 * Used only in the far sides, so it lies beneath whatever is packed as well.
 */
const shadow = '<ellipse cx="100" cy="144" rx="92" ry="6" fill="#3B4A2C" fill-opacity=".25"/>';

/**
 * The middle row sits 15 units further left, which makes the squares alternate. Column 0 starts at
 * x 30, 15 and 30; column 4 at 150, 135 and 150, so the pattern runs from 15 to 165, within the
 * cloth-coloured panel.
 */
const checks = Array.from({ length: 5 }, (_, column) => `<path fill="#F4A9BC" d="M${30 + column * 30} 14h15v15h-15ZM${15 + column * 30} 29h15v15h-15ZM${30 + column * 30} 44h15v15h-15Z"/>`).join('');

/**
 * Each entry needs both sides, with the contents placed between them. In the picnic basket the far
 * side's dark inside spans y 66 to 92 and the near side's rim starts at 74, so a strip of the
 * inside stays in view above the rim, and what reaches lower disappears behind the front.
 */
export const packing = {
  picnic: {
    behind: drawn(`${shadow}<rect x="8" y="4" width="184" height="76" rx="14" fill="#C98C52"/><rect x="15" y="11" width="170" height="66" rx="9" fill="#FFF1E6"/>${checks}<path fill="#7A4F2E" d="M8 66H192V92H8Z"/>`),
    front: drawn(
      '<path fill="#DDA669" d="M4 80H196L190 132Q189 144 177 144H23Q11 144 10 132Z"/><path fill="#BD824C" d="M196 80L190 132Q189 144 177 144H156Q170 140 172 126L177 80Z"/><g fill="none" stroke="#B57A45" stroke-width="4" stroke-dasharray="14 11"><path d="M16 102H184"/><path stroke-dashoffset="12" d="M17 115H183"/><path d="M19 128H181"/></g><rect x="2" y="74" width="196" height="13" rx="6.5" fill="#EFC48D"/><g fill="#8A4B3A"><rect x="40" y="72" width="13" height="42" rx="5"/><rect x="147" y="72" width="13" height="42" rx="5"/></g><g fill="#F6C761"><rect x="38" y="98" width="17" height="9" rx="3"/><rect x="145" y="98" width="17" height="9" rx="3"/></g>',
    ),
  },
  /** A wheelbarrow. */
  garden: {
    behind: drawn(`${shadow}<path fill="none" stroke="#A9744A" stroke-width="9" d="M150 96L196 62"/><path fill="#2E7F78" d="M12 62Q90 48 172 62L160 96H24Z"/>`),
    front: drawn(
      '<path fill="none" stroke="#6C6784" stroke-width="7" d="M138 112L146 142M60 112L38 122"/><path fill="#55B0A5" d="M8 66Q90 90 176 66L158 114Q156 121 148 121H40Q32 121 30 114Z"/><path fill="#3D978D" d="M176 66L158 114Q156 121 148 121H122Q138 116 144 100L152 72Z"/><path fill="none" stroke="#8AD3C8" stroke-width="8" d="M10 66Q90 90 174 66"/><path fill="none" stroke="#C98C52" stroke-width="9" d="M38 122H128L192 74"/><path stroke="#E2657A" stroke-width="11" d="M183 81L194 72"/><circle cx="38" cy="122" r="22" fill="#4A4560"/><circle cx="38" cy="122" r="13" fill="#F6C761"/><circle cx="38" cy="122" r="4.5" fill="#C9862A"/>',
    ),
  },
};
