/** The drawings of one story. Every picture is 1200 units wide. */
export interface StoryArt {
  /**
   * One a scene of the plan, as high as the proportions of its cell ask for: 600, 800 or 900 units. Where the app also carries
   * the scenes as text, flat ones (600) show 75 more above and below: let sky and ground reach that far.
   */
  scenes: readonly string[];
  /** 800 high. Shelves show it as small as a thumb, so it tells one thing. */
  cover: string;
}

export const wide = 1200;
export const coverHigh = 800;
