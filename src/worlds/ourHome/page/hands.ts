import { away, createTouch, type Landing, type Point } from '../../../lib/page/touch';
import type { Home, Item } from '../home';
import { carryTo } from '../home';
import { leave, originOfItem, putBack, putDown, type Origin } from '../rules/carrying';
import { tapStation } from '../rules/taps';
import type { HouseCamera } from './navigation';
import type { Scene } from './scene';

interface Parts {
  home: Home;
  scene: Scene;
  camera: HouseCamera;
  repaint(): void;
}

/** A finger that goes less far has tapped. */
const tapSlides = 5;

const between = (value: number, least: number, most: number) => Math.max(least, Math.min(most, value));

/** What fingers do in the house: look around, carry and tap. */
export function answerHands(svg: SVGSVGElement, { home, scene, camera, repaint }: Parts) {
  const touch = createTouch({ tapSlides, onCancel: () => {} });

  function carry(item: Item, start: Landing) {
    const origin: Origin = originOfItem(item);
    const hold = camera.toWorld(start);
    const offset = { x: item.x - hold.x, y: item.y - hold.y };
    leave(home, item);
    home.selected = item;
    scene.carry(item);
    repaint();
    const end = () => {
      scene.carry(undefined);
      home.selected = undefined;
      repaint();
    };
    return {
      move(to: Point) {
        const at = camera.toWorld(to);
        carryTo(home, item, between(at.x + offset.x, 14, 3586), between(at.y + offset.y, -482, 488));
        scene.follow(item);
      },
      lift(at: Point) {
        this.move(at);
        putDown(home, item, item.x, item.y);
        end();
      },
      lose() {
        putBack(home, item, origin);
        end();
      },
    };
  }

  function pan(start: Landing) {
    const { x, y } = camera.view;
    return { move: (to: Point) => camera.lookAt(x - (to.x - start.x) * camera.unit(), y - (to.y - start.y) * camera.unit()) };
  }

  touch.follow(svg, (start) => {
    camera.stop();
    const { item, station } = scene.touchedAt(start.x, start.y);
    let going: { move(to: Point): void; lift?(at: Point): void; lose?(): void } | undefined;
    return {
      move(to) {
        if (!going && away(start, to) >= tapSlides && start.take()) going = item ? carry(item, start) : pan(start);
        going?.move(to);
      },
      lift(at) {
        if (going) return going.lift?.(at);
        if (item) home.selected = item;
        else if (station) tapStation(home, station);
        repaint();
      },
      lose: () => going?.lose?.(),
    };
  });
  return touch;
}
