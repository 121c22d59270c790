import type { ReactNode } from 'react';

const isText = (piece: ReactNode): piece is string | number => typeof piece === 'string' || typeof piece === 'number';

/** Translates the texts among a text's children. Neighbouring texts and numbers ("Week " and 3) are one sentence. */
export function translatePieces(children: ReactNode, translate: (text: string) => string): ReactNode {
  if (typeof children === 'string') return translate(children);
  if (!Array.isArray(children)) return children;
  const pieces: ReactNode[] = [];
  let run = '';
  const endRun = () => {
    if (run) pieces.push(translate(run));
    run = '';
  };
  for (const piece of children as ReactNode[]) {
    if (isText(piece)) {
      run += piece;
      continue;
    }
    endRun();
    pieces.push(translatePieces(piece, translate));
  }
  endRun();
  return pieces;
}

/** Everything that the pieces show, however deep it stands. */
export function wholeText(children: ReactNode): string {
  if (isText(children)) return String(children);
  if (Array.isArray(children)) return children.map(wholeText).join('');
  if (children && typeof children === 'object' && 'props' in children) {
    return wholeText((children.props as { children?: ReactNode }).children);
  }
  return '';
}
