/*
 * Draws the top line of the shelf, with the companion, the title, the search button and the
 * profile menu, and below it the search box while that is open. The search text belongs to the
 * parent, and its null or string value alone decides whether the box is there. Both parts sit in a
 * fragment, so they become direct children of ShelfTop's wrapping row and their flexBasis counts
 * there.
 */
import { useRef } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { useLearningAccess } from '../../account/learningAccess';
import { CompanionStage } from '../../companion/CompanionStage';
import { useLearningGuide } from '../../companion/LearningGuide';
import { ProfileMenuButton } from '../../shell/ProfileMenuButton';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Icon } from '../../ui/Icon';
import { IconButton } from '../../ui/IconButton';
import { Pressable } from '../../ui/Pressable';
import { TextInput } from '../../ui/TextInput';
import { C, F, s } from '../../ui/theme';
import { useClose } from '../../ui/useClose';
import { shelfWords } from './shelfWords';

interface ShelfHeadingProps {
  /** Null while the box is closed. */
  search: string | null;
  /**
   * Null closes the box and an empty string opens it or keeps it open. The search button switches
   * between the two, so closing also drops the typed text, while the clear button sends an empty
   * string and leaves the box standing.
   */
  onSearch: (text: string | null) => void;
}

export function ShelfHeading({ search, onSearch }: ShelfHeadingProps) {
  const { language } = useAppLanguage();
  const { buddy } = useLearningGuide();
  // A press on the companion plays its wave through this handle. It is null until the stage has
  // mounted, hence the optional call.
  const companion = useRef<{ play: (action: 'wave') => void }>(null);
  const words = shelfWords[language];
  const { width } = useWindowDimensions();
  const { reconnecting, error } = useAccount();
  // The bar below, which leads away, is there only for a family that may learn. A passing check needs no other way.
  const mayLearn = useLearningAccess();
  // While reconnecting, the arrow is there whatever else holds. Otherwise it takes both a family
  // that may not learn and an account error: without an error, it stays away.
  const alone = reconnecting || (!mayLearn && error !== null);
  const close = useClose();
  // Compared with null and not tested for truth, because an empty string means an open box with
  // nothing typed yet.
  const open = search !== null;
  return (
    <>
      <View style={styles.heading}>
        {alone && <IconButton name="arrow-back" label="Back" onPress={close} />}
        <CompanionStage
          ref={companion}
          buddyId={buddy.id}
          state="inviting"
          accessibilityLabel={`Wave to ${buddy.name}`}
          onPress={() => companion.current?.play('wave')}
          style={styles.companion}
        />
        <AppText translate={false} accessibilityRole="header" style={[styles.title, width < 350 && styles.smallTitle]}>
          {words.title}
        </AppText>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={words.search}
          aria-expanded={open}
          onPress={() => onSearch(open ? null : '')}
          style={s.iconButton}
        >
          <Icon name={open ? 'close' : 'search'} />
        </Pressable>
        {!reconnecting && <ProfileMenuButton round />}
      </View>
      {open && (
        <View style={styles.search}>
          <TextInput
            autoFocus
            autoCorrect={false}
            returnKeyType="search"
            accessibilityLabel={words.search}
            placeholder="Find your next adventure"
            value={search}
            onChangeText={onSearch}
            style={[s.input, styles.field]}
          />
          {search !== '' && (
            <Pressable accessibilityRole="button" accessibilityLabel="Clear story search" onPress={() => onSearch('')} style={styles.clear}>
              <Icon name="close-circle" color={C.muted} />
            </Pressable>
          )}
        </View>
      )}
    </>
  );
}

/**
 * The heading asks for 290 and grows, so the choices can stand beside it in a wide window. The
 * search box takes a whole line. The field keeps 54 free on the right, since the clear button lies
 * over it and covers 50: 48 wide and 2 from the edge.
 */
const styles = StyleSheet.create({
  heading: { flexGrow: 1, flexBasis: 290, flexDirection: 'row', alignItems: 'center', gap: 8 },
  companion: { width: 56, height: 56, minHeight: 0, borderRadius: 28, backgroundColor: C.yellow },
  title: { flex: 1, fontFamily: F.display, fontSize: 24, lineHeight: 32, letterSpacing: -0.65 },
  smallTitle: { fontSize: 20 },
  search: { flexBasis: '100%', justifyContent: 'center' },
  field: { paddingRight: 54 },
  clear: { position: 'absolute', right: 2, width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
