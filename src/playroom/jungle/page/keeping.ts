/** What the child keeps of the jungle: where it looked, whom it has found, and the food that still lies there. */
import { createSceneWriter, readScene } from '../../saves/pageScene';
import { engine } from './engine';
import { camera, props } from './jungle';
import type { MapCamera } from './view';

interface PlayroomPage {
  __TEMBARI_CHILD_UX__?: { minZoom?: (view?: Pick<MapCamera, 'width' | 'height'>) => number };
  PLAYROOM_CONFIG?: { language?: string };
}

export const page = window as unknown as PlayroomPage;
export const isHinglish = ['hi', 'hinglish', 'hi-IN'].includes(page.PLAYROOM_CONFIG?.language ?? '');

const storageKey = 'tembari-jungle';
const most = 2048;

export const scene = readScene(storageKey);
const write = createSceneWriter(storageKey);
export const state = engine.nRestore(scene.wonder.jungle);
export const discovered = new Set(state.discoveries);

/** Answers whether the view may stay as it was left. */
export function restoreView() {
  Object.assign(camera, { x: state.x, y: state.y, zoom: state.zoom || 1, bearing: state.mapBearing ?? 0, pitch: state.mapPitch });
  props.push(...state.props.map(({ kind, x, y, z, id }) => Object.assign(engine.nProp(kind, x, y, id), { z })));
}

function keepView() {
  const { x, y, zoom, pitch, bearing } = camera;
  scene.wonder.jungle = {
    ...state, x, y, zoom, cameraVersion: 1, mapPitch: pitch, mapBearing: bearing, riverArrivalVersion: 1,
    discoveries: [...discovered].slice(-most), props: props.filter(({ held, eatenBy, sunk }) => !held && !eatenBy && sunk < 1).slice(-24).map(({ id, kind, x: px, y: py, z }) => ({ id, kind, x: px, y: py, z })),
  };
}

export function nRemember() {
  // Until the window has a size, the view and the food are still where they were saved.
  if (camera.width) keepView();
  write(scene);
}
