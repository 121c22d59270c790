/** The workshop by itself. The address can name a room by its number and a floor: `#2`, `#2,1`. */
async function open() {
  const { camera } = await import('./main');
  const [column = 0, floor = 0] = window.location.hash.slice(1).split(',').map(Number);
  if (window.location.hash) camera.lookAt(column * 500 + 250, floor * 540 + 270);
}
document.addEventListener('DOMContentLoaded', () => void open());
window.addEventListener('hashchange', () => void open());
