const hidden = [
  ...['top', 'bottom', 'zoom', 'journey-hud', 'jungle-hud', 'n-habitats', 'n-zoom', 'n-scale', 'n-hint', 'n-layer-nav', 'n-settings'].map((name) => `.${name}`),
  ...['bar', 'zoom', 'tools', 'b-back', 'gesture-hint', 'n-back'].map((id) => `#${id}`),
];
const hiddenInDuradovu = ['.dock', '.brand', '#menu', '#list', '#scene #back', '#scene #sound2'];

/** How far the phone's own edges reach in. The app tells Duradovu, whose night goes on behind them. */
const inset = (side: 'top' | 'right' | 'bottom' | 'left') => `var(--native-${side},0px)`;

/**
 * A page that rests stands still; and the app's own way back takes the place of the page's. In Duradovu the words stand beside
 * that way back, on a band that darkens the sky behind them.
 */
export const WORLD_IMMERSIVE_CSS = `.tembari-host-paused,.tembari-host-paused *,.tembari-host-paused *::before,.tembari-host-paused *::after{animation-play-state:paused!important}
.tembari-immersive :is(${hidden.join(',')}){display:none!important}
.tembari-duradovu :is(${hiddenInDuradovu.join(',')}){display:none!important}
.tembari-duradovu #world::before{content:"";position:absolute;z-index:1;inset:0 0 auto;height:calc(${inset('top')} + 74px);background:linear-gradient(#090914a6,#09091400);pointer-events:none}
.tembari-duradovu #world>:not(canvas){z-index:2}
.tembari-duradovu #world-words{left:calc(${inset('left')} + 70px);top:calc(${inset('top')} + 11px);max-width:min(22em,100vw - 132px)}
.tembari-duradovu #world-words h1{font-size:clamp(19px,5vmin,30px);line-height:1.15}
.tembari-duradovu #world-words p{font-size:clamp(13px,3.6vmin,20px);line-height:1.3}
.tembari-duradovu #scene header{display:flex;align-items:center;gap:8px;box-sizing:border-box;min-height:68px;padding:${inset('top')} calc(${inset('right')} + 8px) 0 calc(${inset('left')} + 70px)}
.tembari-duradovu #title{flex:1;text-align:left;font-size:clamp(19px,5vmin,30px)}
.tembari-duradovu #hint{width:auto;white-space:nowrap}
.tembari-duradovu #light-link{bottom:calc(${inset('bottom')} + 12px)}`;

/** Where a toy's picture floats: at least so far from two edges, and never under the phone's own. */
const floats = (id: string, side: 'left' | 'right', across: number, edge: 'top' | 'bottom', along: number) =>
  `.tembari-duradovu #${id}{${side}:max(${across}%,${inset(side)});${edge}:max(${along}%,${inset(edge)})}`;

/** In a room of Duradovu the toys lie around as things, not as a row of buttons. */
export const worldObjectStyles = `.tembari-duradovu #scene{display:grid;grid-template-rows:auto 1fr}
.tembari-duradovu #scene footer{position:absolute;inset:0;z-index:1;padding:0;background:none;pointer-events:none}
.tembari-duradovu #scene footer button{pointer-events:auto}
.tembari-duradovu #scene :is(.steps,.toy-actions){display:contents}
.tembari-duradovu #scene .prompt{position:absolute;width:1px;height:1px;overflow:hidden;clip-path:inset(50%)}
.tembari-duradovu .toy-actions button{position:absolute;width:clamp(48px,8vmin,72px);height:clamp(48px,8vmin,72px);min-width:48px;padding:0;border:0;box-shadow:none;background:center/contain no-repeat;color:transparent;font-size:0;transition:transform .12s}
.tembari-duradovu .toy-actions button::after{content:"";position:absolute;inset:-8px}
.tembari-duradovu .toy-actions button:is(.pressed,:active){transform:rotate(-5deg) scale(.9)}
${floats('toy-extra-0', 'left', 2, 'top', 32)}
${floats('toy-extra-1', 'left', 5, 'bottom', 7)}
${floats('toy-extra-2', 'right', 3, 'top', 30)}
${floats('try-toy', 'right', 4, 'bottom', 8)}
.tembari-duradovu #guest{position:absolute;left:30%;bottom:max(10px,${inset('bottom')});width:88px;height:72px}`;
