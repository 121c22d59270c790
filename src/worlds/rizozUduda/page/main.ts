/*
 * Waits for a configuration and then shows one of two screens in the same `main` element: the
 * shelf of games, or a game. A game that is won is added to `done` and told to the host, and after
 * a pause the next one of the same band starts, or the shelf comes back. The touch handling, the
 * sounds, the finished games and the chosen band outlive the screens and are shared by them. Both
 * ways to a new screen first stop the pending advance and let go of any touch.
 */
import '../../../../generated/media/font.css';
import './style.css';
import './mat.css';
import { pageData } from '../../../lib/page/data';
import { createTouch } from '../../../lib/page/touch';
import type { MathsConfiguration } from '../channel';
import { definitions } from '../drawings/paint';
import { lessons, type Lesson, type Words } from '../lessons';
import { tell, whenConfigured } from './host';
import { showLesson } from './lesson';
import { showShelf } from './shelf';
import { createSoundbox } from './soundbox';

const advanceAfter = 1600;
const main = document.querySelector('main')!;
document.getElementById('fills')!.innerHTML = `<defs>${definitions}</defs>`;

function open({ age, language, completed }: MathsConfiguration) {
  document.documentElement.lang = language;
  const write = (words: Words) => words[language];
  const done = new Set(completed);
  const touch = createTouch({ tapSlides: 24, onCancel: () => {} });
  const soundbox = createSoundbox(pageData<Readonly<Record<string, string>> | undefined>() ?? {});
  let band = age;
  let played: Lesson | undefined;
  let advance: ReturnType<typeof setTimeout> | undefined;

  function shelf() {
    // Otherwise the timer of a game just won would start the next one over the shelf.
    clearTimeout(advance);
    touch.letGo();
    tell('idle');
    showShelf(main, { touch, write, age, band, done, played, exit: () => tell('exit'), start, choose });
  }

  function choose(next: number) {
    band = next;
    // The shelf of another age opens at its top, not at the game last played.
    played = undefined;
    shelf();
  }

  function start(lesson: Lesson) {
    clearTimeout(advance);
    if (lesson.age > age) return;
    // These games get no screen here; the host is only told, and the shelf stays.
    if (lesson.task.mode === 'counting') return tell('counting');
    played = lesson;
    touch.letGo();
    const say = (words: Words) => tell('say', write(words));
    showLesson(main, {
      lesson,
      touch,
      soundbox,
      write,
      say,
      back: shelf,
      again: () => start(lesson),
      missed: () => tell('hint'),
      won() {
        done.add(lesson.number);
        tell('complete', lesson.number);
        // Numbers count from one and the list from zero, so this is the lesson after it: number 7
        // stands at index 6, and index 7 holds number 8. That needs the list to be in number
        // order. After the last lesson there is none, and the shelf comes back.
        const next = lessons[lesson.number];
        advance = setTimeout(() => (next?.age === band ? start(next) : shelf()), advanceAfter);
      },
    });
    say(lesson.prompt);
  }

  shelf();
}

whenConfigured(open);
