/**
 * A phone whose web view was last updated years ago lacks measures that the page is drawn by. The style sheet is put into older
 * words there, of which the measures are kept true here.
 */
if (!CSS.supports('width', '1cqw')) {
  /** What a `:has()` asks about an element, answered by an attribute. */
  const questions: { subject: string; needs: string; answer: string }[] = [];
  const containers: string[] = [];

  /** One `transform` in place of the separate properties. */
  const moving = (declarations: string) => {
    const moves = ['translate', 'rotate', 'scale'].map((name) => {
      const value = declarations.match(`(?:^|;)${name}:([^;]*)`)?.[1];
      return value ? `${name}(${value.replace(/ (?![^(]*\))/g, ',')})` : '';
    });
    const own = declarations.match(/(?:^|;)transform:([^;]*)/)?.[1] ?? '';
    return `${declarations.replace(/(^|;)(translate|rotate|scale|transform):[^;]*/g, '')};transform:${moves.join(' ')} ${own}`;
  };

  const inOlderWords = (css: string) =>
    css
      .replace(/([^{}]+)(\{[^{}]*)container-type:size/g, (_, selector: string, before: string) => {
        containers.push(selector);
        return `${selector}${before}contain:size`;
      })
      .replace(/(-?[\d.]+)cq([wh])/g, 'calc($1*var(--cq$2))')
      // Scenes ask for their own shape only for the sake of a phone on its side.
      .replace(/@container ([^{]+)/g, (_, shape: string) => `@media (max-height:600px) and ${shape.replace(/([\w-]+)>=/g, 'min-$1:').replace(/([\w-]+)<=/g, 'max-$1:')}`)
      .replace(/([\w.-]+)(:not\()?:has\(((?:[^()]|\([^()]*\))*)\)/g, (_, subject: string, not: string | undefined, needs: string) => {
        const answer = `data-has-${questions.length}`;
        questions.push({ subject, needs: /^[>+~]/.test(needs) ? needs : ` ${needs}`, answer });
        return `${subject}${not ?? ''}[${answer}]`;
      })
      .replace(/\{(?:[^{}]*;)?(?:translate|rotate|scale):[^{}]*\}/g, (block) => `{${moving(block.slice(1, -1))}}`);

  const measure = () => {
    for (const { subject, needs, answer } of questions) {
      for (const element of document.querySelectorAll(subject)) {
        element.setAttribute('data-asked', '');
        element.toggleAttribute(answer, document.querySelector(`[data-asked]${needs}`) !== null);
        element.removeAttribute('data-asked');
      }
    }
    // From the outside in: the size of one decides about the next.
    for (const container of document.querySelectorAll(containers.join())) {
      const { paddingLeft, paddingRight, paddingTop, paddingBottom } = getComputedStyle(container);
      const width = container.clientWidth - parseFloat(paddingLeft) - parseFloat(paddingRight);
      const height = container.clientHeight - parseFloat(paddingTop) - parseFloat(paddingBottom);
      for (const { style } of container.children as HTMLCollectionOf<HTMLElement>) {
        style.setProperty('--cqw', `${width / 100}px`);
        style.setProperty('--cqh', `${height / 100}px`);
      }
    }
  };

  for (const sheet of document.querySelectorAll('style')) sheet.textContent = `:root{--cqw:1vw;--cqh:1vh}${inOlderWords(sheet.textContent)}`;
  new MutationObserver(measure).observe(document.querySelector('main')!, { childList: true, subtree: true, attributes: true, attributeFilter: ['class'] });
  addEventListener('resize', measure);
  void document.fonts.ready.then(measure);
}

export {};
