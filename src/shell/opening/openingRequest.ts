/** What the app hands the opening page. */
export interface OpeningRequest {
  id: string;
  language: 'en' | 'hi';
  muted: boolean;
  /** A world's picture as a data address. */
  picture?: string;
  /** The opening's sound as Base64 text. */
  sound?: string;
}
