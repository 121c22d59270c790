/** What the app hands the opening page. */
export interface OpeningRequest {
  id: string;
  language: 'en' | 'hi';
  muted: boolean;
  /** A world's picture and the opening's sound, as data addresses. */
  picture?: string;
  sound?: string;
}
