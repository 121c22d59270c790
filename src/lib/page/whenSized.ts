/** A page may be shown before it has a size, and shrink to none: only a window that shows something is fitted. */
export function whenSized(field: HTMLElement, fit: (width: number, height: number) => void) {
  let [width, height] = [0, 0];
  function look() {
    const { clientWidth, clientHeight } = field;
    if (!clientWidth || !clientHeight || (clientWidth === width && clientHeight === height)) return;
    [width, height] = [clientWidth, clientHeight];
    fit(width, height);
  }
  look();
  new ResizeObserver(look).observe(field);
}
