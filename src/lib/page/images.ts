/** Pictures that a page paints itself, once, to put them in their places from then on. */
export function blankImage(width: number, height: number, sharpness = 1) {
  const image = document.createElement('canvas');
  image.width = Math.ceil(width * sharpness);
  image.height = Math.ceil(height * sharpness);
  const surface = image.getContext('2d')!;
  surface.scale(sharpness, sharpness);
  return { image, surface };
}

/** A finished picture. Browsers draw a bitmap much faster than the canvas that it was painted on. */
export interface Print {
  image: CanvasImageSource;
}

export function print(image: HTMLCanvasElement): Print {
  const made: Print = { image };
  createImageBitmap(image).then(
    (bitmap) => (made.image = bitmap),
    () => {},
  );
  return made;
}
