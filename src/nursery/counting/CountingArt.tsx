/*
 * Turns a kind of counted thing into one standalone SVG image of the asked size. The kind picks
 * the builder, index and served or loaded shape what it draws, and the finished markup goes to
 * SvgXml.
 */
import { SvgXml } from 'react-native-svg';
import { boatPicture, cupPicture, drumPicture, guestPicture, parcelPicture } from './countingPictures';

interface CountingArtProps {
  kind: 'parcels' | 'box' | 'guest' | 'cup' | 'drum';
  /** Which of the three. */
  index?: number;
  /** The guest has a cup. */
  served?: boolean;
  /** The parcels on the boat. */
  loaded?: readonly number[];
  width?: number | `${number}%`;
  height?: number | `${number}%`;
}

export function CountingArt({ kind, index = 0, served = false, loaded = [], width = '100%', height = 86 }: CountingArtProps) {
  // Functions rather than finished strings, so that only the chosen picture is built.
  const picture = {
    parcels: () => boatPicture(loaded),
    box: () => parcelPicture(index),
    guest: () => guestPicture(index, served),
    cup: () => cupPicture,
    drum: () => drumPicture,
  }[kind]();
  // The boat is drawn on a wider canvas than the rest; with the square box its stern would be cut
  // off.
  const box = kind === 'parcels' ? '0 0 300 145' : '0 0 100 100';
  return <SvgXml xml={`<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}">${picture}</svg>`} width={width} height={height} />;
}
