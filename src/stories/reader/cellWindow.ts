import type { atlasGridOf } from '../../content/stories/scenes/scenePlans';

export type AtlasGrid = ReturnType<typeof atlasGridOf>;

/** Where a scene's cell stands in its frame, and where the whole picture lies behind that window. */
export function cellWindow(frame: { width: number; height: number }, index: number, { columns, rows, cellAspectRatio }: AtlasGrid) {
  const width = Math.min(frame.width, frame.height * cellAspectRatio);
  const height = width / cellAspectRatio;
  return {
    window: { left: (frame.width - width) / 2, top: (frame.height - height) / 2, width, height },
    picture: { left: -(index % columns) * width, top: -Math.floor(index / columns) * height, width: width * columns, height: height * rows },
  };
}
