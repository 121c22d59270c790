import { View } from 'react-native';
import { friendSheetPictures, objectSheetPictures, picnicSheet } from './sheetPictures';
import { friendCell, friendSheet, isFriend, isPicnicThing, objectCell, type FriendKind } from './sheets';
import { SheetWindow } from './SheetWindow';

interface FriendArtworkProps {
  kind: FriendKind;
  /** Which of the eight drawings of this friend. */
  frame?: number;
  size?: number;
}

export function FriendArtwork({ kind, frame, size = 132 }: FriendArtworkProps) {
  const { left, top } = friendCell(kind, frame);
  const scale = size / friendSheet.square;
  return (
    <View aria-hidden pointerEvents="none" style={{ width: size, height: size, alignItems: 'center' }}>
      <SheetWindow
        sheet={friendSheetPictures[kind]}
        width={friendSheet.width * scale}
        height={friendSheet.height * scale}
        left={left * scale}
        top={(top - friendSheet.above) * scale}
        // No wider than its cell, or the tail of the next one peeps in.
        window={{ width: friendSheet.cell * scale, height: friendSheet.window * scale }}
      />
    </View>
  );
}

interface ObjectArtworkProps {
  kind: string;
  size?: number;
}

export const PicnicArtwork = ({ kind, size = 64 }: ObjectArtworkProps) => (
  <SheetWindow sheet={picnicSheet} width={size * 2} height={size} left={kind === 'basket' ? size : 0} top={0} window={{ width: size, height: size }} />
);

export function ObjectArtwork({ kind, size = 64 }: ObjectArtworkProps) {
  const found = objectCell(kind);
  if (!found) return null;
  const { name, columns, rows, cell } = found;
  return (
    <SheetWindow
      sheet={objectSheetPictures[name]}
      width={columns * size}
      height={rows * size}
      left={(cell % columns) * size}
      top={Math.floor(cell / columns) * size}
      window={{ width: size, height: size }}
    />
  );
}

/** A friend or a thing of the activities. It takes no touches and says nothing: whoever shows it names it. */
export function ActivityObjectArtwork({ kind, size = 64 }: ObjectArtworkProps) {
  if (isFriend(kind)) return <FriendArtwork kind={kind} size={size} />;
  return isPicnicThing(kind) ? <PicnicArtwork kind={kind} size={size} /> : <ObjectArtwork kind={kind} size={size} />;
}
