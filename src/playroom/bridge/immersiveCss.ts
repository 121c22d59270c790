const hidden = [
  ...['top', 'bottom', 'zoom', 'journey-hud', 'jungle-hud', 'n-habitats', 'n-zoom', 'n-scale', 'n-hint', 'n-layer-nav', 'n-settings'].map((name) => `.${name}`),
  ...['bar', 'zoom', 'tools', 'b-back', 'gesture-hint', 'n-back'].map((id) => `#${id}`),
];

/** A page that rests stands still; and the app's own way back takes the place of the page's. */
export const WORLD_IMMERSIVE_CSS = `.tembari-host-paused,.tembari-host-paused *,.tembari-host-paused *::before,.tembari-host-paused *::after{animation-play-state:paused!important}
.tembari-immersive :is(${hidden.join(',')}){display:none!important}`;
