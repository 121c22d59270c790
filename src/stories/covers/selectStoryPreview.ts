interface Sized {
  width: number;
  height: number;
}

/** The narrowest picture that is sharp in its frame, else the widest. None before the frame is measured. */
export function selectStoryPreview<Preview extends Sized>(previews: readonly Preview[] | undefined, width: number, height: number, scale: number) {
  if (!(width > 0 && height > 0 && width < Infinity && height < Infinity)) return undefined;
  const sizes = (previews ?? []).filter((preview) => preview.width > 0 && preview.height > 0).sort((one, other) => one.width - other.width);
  const widest = sizes.at(-1);
  if (!widest) return undefined;
  const density = scale > 0 && scale < Infinity ? scale : 1;
  const needed = Math.min(width, (height * widest.width) / widest.height) * density;
  return sizes.find((preview) => preview.width >= needed) ?? widest;
}
