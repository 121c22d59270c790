import { readingCovers } from '../../generated/media/readingCovers';

export type ReadingCoverName =
  | 'english'
  | 'english-write'
  | 'hindi'
  | 'hindi-write'
  | 'write'
  | 'sounds'
  | 'stories'
  | 'words'
  | 'trails'
  | 'picture'
  | 'counting';

/** The covers as data addresses, which a page without a base address can show too. */
export const readingCoverImages = readingCovers as Readonly<Record<ReadingCoverName, string>>;
