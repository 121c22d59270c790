/** What stands around every scene: the instruction, the rounds, the companion's words and the toolbar. */
import type { NurseryText } from '../../content/nursery/activity';
import { drawing, element } from '../../lib/page/element';
import type { Touch } from '../../lib/page/touch';

/**
 * Each key is also the value of `data-tool` on the button that shows the icon, so renaming one
 * changes what a selector on that attribute finds. The shapes use `currentColor` and so take the
 * text colour around them.
 */
export const icons = {
  speaker:
    '<svg viewBox="0 0 24 24" aria-hidden="true"><path fill="currentColor" d="M4 9.2v5.6c0 .7.5 1.2 1.2 1.2H8l4.4 3.7c.6.5 1.6.1 1.6-.8V5.1c0-.9-1-1.3-1.6-.8L8 8H5.2C4.5 8 4 8.5 4 9.2Z"/><path fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" d="M17 9a4.5 4.5 0 0 1 0 6m2.6-8.6a8 8 0 0 1 0 11.2"/></svg>',
  hand: '<svg viewBox="0 0 24 24" aria-hidden="true"><path fill="currentColor" d="M9.5 3.2c1 0 1.7.8 1.7 1.7v5.3l5.3 1.1c1.7.4 2.8 2 2.5 3.7l-.7 4c-.2 1.2-1.2 2-2.4 2H11c-.8 0-1.5-.3-2-.9l-4-4.7c-.6-.7-.5-1.7.2-2.2.6-.5 1.4-.5 2 0l.6.5V4.9c0-1 .8-1.7 1.7-1.7Z"/></svg>',
  help: '<svg viewBox="0 0 24 24" aria-hidden="true"><circle cx="12" cy="12" r="9" fill="none" stroke="currentColor" stroke-width="2"/><path fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" d="M9.5 9.6c.2-1.4 1.2-2.2 2.6-2.2 1.5 0 2.6.9 2.6 2.2 0 1.8-2.6 2-2.6 3.8"/><circle cx="12.1" cy="16.6" r="1.2" fill="currentColor"/></svg>',
  check: '<svg viewBox="0 0 24 24" aria-hidden="true"><path fill="none" stroke="currentColor" stroke-width="3" stroke-linecap="round" stroke-linejoin="round" d="m5 12.5 4.5 4.5L19 7.5"/></svg>',
} as const;

interface Frame {
  instruction: string;
  /**
   * Counts from zero, so the label for screen readers adds one: round 0 with 3 rounds reads "1 of
   * 3".
   */
  round: number;
  rounds: number;
  scene: HTMLElement;
  words: (text: NurseryText) => string;
  touch: Touch;
  tools: readonly { name: keyof typeof icons; text: NurseryText; onTap: () => void }[];
}

/**
 * Replaces whatever the page held, so elements kept from an earlier call are no longer on it. The
 * caller gets back the feedback line, still empty, and the toolbar, to fill or change them without
 * a redraw.
 */
export function drawFrame(page: HTMLElement, { instruction, round, rounds, scene, words, touch, tools }: Frame) {
  const dots = element('div', { class: 'rounds', role: 'img', 'aria-label': `${round + 1} of ${rounds}` });
  // With round 1 of 3 rounds the dots become "done", "now" and one without a class.
  for (let dot = 0; dot < rounds; dot += 1) dots.append(element('i', { class: dot < round ? 'done' : dot === round ? 'now' : '' }));

  const toolbar = element('nav', { class: 'toolbar' });
  for (const { name, text, onTap } of tools) {
    const tool = element('button', { type: 'button', class: 'tool', 'data-tool': name }, drawing(icons[name]), element('span', {}, words(text)));
    touch.answer(tool, { tap: onTap });
    toolbar.append(tool);
  }
  // It enters the page empty because a polite live region announces text that changes later, once
  // the reader has finished speaking.
  const feedback = element('p', { class: 'feedback', 'aria-live': 'polite' });
  page.replaceChildren(element('h1', { class: 'instruction' }, instruction), dots, scene, feedback, toolbar);
  return { feedback, toolbar };
}

/**
 * Clears the page as `drawFrame` does, toolbar and feedback line included, so nothing of the last
 * round can be tapped behind the closing words.
 */
export function drawEnd(page: HTMLElement, words: (text: NurseryText) => string) {
  page.replaceChildren(
    element(
      'section',
      { class: 'end' },
      element('div', { class: 'end-mark' }, drawing(icons.check)),
      element('h1', {}, words({ en: 'A lovely discovery!', hinglish: 'Pyaari si discovery!' })),
      element('p', {}, words({ en: 'Tell your grown-up what you tried.', hinglish: 'Apne bade ko batao, tumne kya try kiya.' })),
    ),
  );
}
