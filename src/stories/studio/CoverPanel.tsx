/*
 * Lets a parent choose the cover of a family story or ask the studio to suggest one. The large
 * cover is drawn from the whole draft, the strip below offers the choices, and a choice goes to
 * the studio as an edit of `cover_key`. The panel keeps no state of its own.
 */
import { StyleSheet, View } from 'react-native';
import { EmojiPicture } from '../../pictures/EmojiPicture';
import { useAppLanguage } from '../../ui/AppLanguage';
import { Button } from '../../ui/Button';
import { C } from '../../ui/theme';
import { StoryCover } from '../covers/StoryCover';
import { STORY_COVERS } from '../storyChoices';
import { familyCover } from './familyCover';
import { blankStoryDraft, type FamilyStoryDraft } from './familyStoryDraft';
import { PictureStrip } from './PictureStrip';
import { canBeNamed, type Studio, type Task } from './studio';
import { StudioPanel } from './StudioPanel';
import { studioWords as say } from './studioWords';

interface CoverPanelProps {
  studio: Studio;
  draft: FamilyStoryDraft;
  /**
   * Null while the studio is at rest. Any task blocks the suggestion, but only `suggest` itself
   * turns the button's spinner on.
   */
  task: Task | null;
}

/**
 * Made once from a blank draft and shared by the small covers, so they needn't be worked out from
 * the draft's text. Each takes over only the draft's id and its own key.
 */
const sample = familyCover(blankStoryDraft());

export function CoverPanel({ studio, draft, task }: CoverPanelProps) {
  const { t } = useAppLanguage();
  // `auto` is a choice but no cover key, so the strip gives it a tile with sparkles instead of a
  // StoryCover.
  const { id, cover_key } = draft;
  return (
    <StudioPanel emoji="🎨" title={t(...say.cover)} color={C.blue}>
      <StoryCover story={familyCover(draft)} style={styles.cover} />
      <PictureStrip
        choices={STORY_COVERS}
        chosen={cover_key}
        width={84}
        picture={(key) =>
          key === 'auto' ? (
            <View style={[styles.small, styles.auto]}>
              <EmojiPicture emoji="✨" size={34} />
            </View>
          ) : (
            <StoryCover story={{ ...sample, id, cover_key: key }} style={styles.small} />
          )
        }
        onChoose={(key) => studio.edit({ cover_key: key })}
      />
      <Button
        variant="secondary"
        icon="color-wand-outline"
        title={t(...say.suggest)}
        loading={task === 'suggest'}
        disabled={task !== null || !canBeNamed(draft)}
        onPress={studio.suggest}
      />
    </StudioPanel>
  );
}

const styles = StyleSheet.create({
  cover: {
    alignSelf: 'center',
    width: 236,
    aspectRatio: 4 / 3,
    borderTopLeftRadius: 6,
    borderBottomLeftRadius: 6,
    borderTopRightRadius: 16,
    borderBottomRightRadius: 16,
    boxShadow: '4px 3px 0 #FFFDF6, 5px 4px 0 #C9D8E6, 9px 8px 14px rgba(40, 60, 90, 0.18)',
  },
  small: { width: 84, height: 63, borderRadius: 12 },
  auto: { alignItems: 'center', justifyContent: 'center', backgroundColor: C.learning },
});
