import './style.css';
import './motions.css';
import { frames } from '../../../lib/page/frames';
import { followHost, isFramed, isInApp, tellHost } from '../../../lib/page/host';
import { createPageClock } from '../../../lib/page/pageClock';
import { createHome } from '../home';
import { alongTour, floorPlan, rooms } from '../rooms';
import { answerHands } from './hands';
import { icons, roomIcons } from './icons';
import { createHouseCamera } from './navigation';
import { createScene } from './scene';

const part = <Part extends Element = HTMLButtonElement>(id: string) => document.getElementById(id) as unknown as Part;

const clock = createPageClock();
const home = createHome(clock, {
  sound: () => {},
  puff: (x, y, kind) => scene.puff(x, y, kind),
  say: (text) => void (part('status').textContent = text),
  visit: (room) => visit(room),
});
const scene = createScene(home);
const camera = createHouseCamera(() => {
  for (const button of part<HTMLElement>('rooms').children) button.toggleAttribute('aria-current', Number((button as HTMLElement).dataset.room) === camera.room());
});

const { wake } = frames(
  (seconds) => {
    clock.advance(seconds * 1000);
    camera.step(clock.now());
    return clock.isBusy() || camera.isTravelling();
  },
  0.09,
  0,
);

function visit(room: number) {
  const name = camera.visit(room, clock.now());
  if (name) home.say(name);
  wake();
}

const isActive = followHost((active) => {
  document.documentElement.classList.toggle('paused', !active);
  if (!active) hands.letGo();
  else wake();
});
const hands = answerHands(part<SVGSVGElement>('scene'), { home, scene, camera, repaint: scene.paint });

function showRooms(shown: boolean) {
  part('rooms').hidden = !shown;
  part('mapToggle').setAttribute('aria-expanded', String(shown));
}

part('back').innerHTML = icons.back;
part('back').hidden = isInApp();
part('back').onclick = () => (isFramed() ? tellHost('exit') : history.back());
part('sound').innerHTML = icons.sound;
part('mapToggle').innerHTML = icons.map;
part('mapToggle').onclick = () => showRooms(part('rooms').hidden);
for (const [id, step] of [['previous', -1], ['next', 1]] as const) {
  part(id).innerHTML = icons[id];
  part(id).onclick = () => {
    showRooms(false);
    visit(alongTour(camera.room(), step));
  };
}
for (const id of floorPlan) {
  const { name, wall } = rooms[id]!;
  const button = document.createElement('button');
  Object.assign(button, { innerHTML: roomIcons[id]!, ariaLabel: name, onclick: () => (showRooms(false), visit(id)) });
  button.dataset.room = String(id);
  button.style.background = wall;
  part('rooms').append(button);
}

addEventListener('resize', camera.fitWindow);
camera.fitWindow();
scene.paint();
document.documentElement.classList.toggle('paused', !isActive());
requestAnimationFrame(() => tellHost('world-ready'));
