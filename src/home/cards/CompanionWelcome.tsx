/** No screen shows this yet. */
import { Image, View } from 'react-native';
import { companionById } from '../../content/companionPosters';
import type { CompanionId } from '../../content/companions';
import { AtlasPicture } from '../../scenes/artwork/AtlasPicture';

const portraits = require('../../../assets/content/companions/companion-welcome.png');
/**
 * The order matches the columns of the portrait sheet, because the position found here is used as
 * the picture's index. 'rupo' gives 1, the middle of three.
 */
const cells = ['tavro', 'rupo', 'uvi'];

/** A companion who greets, in a square. */
export function CompanionWelcome({ id, size = 150 }: { id: CompanionId; size?: number }) {
  // A companion outside the list gives -1, and pelu's poster is then shown in its place.
  const cell = cells.indexOf(id);
  return (
    <View aria-hidden style={{ width: size, height: size }}>
      {cell < 0 ? (
        <Image source={companionById('pelu').image} resizeMode="contain" fadeDuration={0} style={{ width: size, height: size }} />
      ) : (
        <AtlasPicture source={portraits} index={cell} columns={3} rows={1} inset={0} />
      )}
    </View>
  );
}
