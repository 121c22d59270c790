/** What a companion can act out at a phrase of a story. */
export type StoryGesture =
  | 'tickle' | 'shush' | 'tiptoe' | 'notice' | 'cover' | 'sneeze' | 'wonder' | 'laugh' | 'bow'
  | 'listen' | 'sway' | 'offerCloth' | 'tuck' | 'knock' | 'catch' | 'offer' | 'hat' | 'tie';

export interface ActingCue {
  /** A piece of the page's text, letter by letter. */
  phrase: string;
  gesture: StoryGesture;
}

export interface AuthoredScene {
  /** The first page that it shows, and the first that it no longer does. */
  range: readonly [first: number, end: number];
  title: string;
  /** Tells the picture to those who cannot see it. */
  alt: string;
  /** Its drawing as SVG, for an app without the picture itself. */
  image?: string;
  mood: 'gentle' | 'curious' | 'playful' | 'relieved' | 'surprised';
  cue?: 'bird' | 'chime' | 'knock';
  /** Something that a child can do by a tap. */
  action?: { kind: 'tiptoe' | 'cloth' | 'sparkle' | 'ribbon'; label: string; response: string };
  question?: string;
  acting?: readonly ActingCue[];
}

/** The scenes of one story, all in one packaged picture. They belong to one exact text. */
export interface AuthoredScenePlan {
  key: string;
  fingerprint: string;
  paragraphs: number;
  /** Closes the story, on its last card. */
  finish: string;
  atlas: string;
  scenes: readonly AuthoredScene[];
  /** How the scenes lie in the picture; three by two cells of 4:3 where it is left out. */
  atlasGrid?: { columns: number; rows: number; cellAspectRatio: number };
}
