/*
 * Lets a child go through the letters of one alphabet group, either listening to them or writing
 * them. A reducer holds the place, the mode, the voice switch and the open panel, and the rest is
 * derived from it at each render. The group and the mode also stand in the route, so some changes
 * send a move, some set route parameters and some do both. The same controls are laid out in a
 * side column on wide windows and in the footer on others.
 */
import { useRouter } from 'expo-router';
import { useReducer } from 'react';
import { ScrollView, StyleSheet, View, useWindowDimensions } from 'react-native';
import { useLessonNarration } from '../../audio/lesson/useLessonNarration';
import { useLearningGuide } from '../../companion/LearningGuide';
import { alphabetGroup, type AlphabetGroup } from '../../content/alphabet/letters';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { IconButton } from '../../ui/IconButton';
import { KidsHeader } from '../../ui/kids/KidsHeader';
import { KidsHelp } from '../../ui/kids/KidsHelp';
import { LargeText } from '../../ui/lesson/LargeText';
import { useLessonRoom } from '../../ui/lesson/useLessonRoom';
import { Notice } from '../../ui/Notice';
import { RoundButton } from '../../ui/RoundButton';
import { s } from '../../ui/theme';
import { useClose } from '../../ui/useClose';
import { PracticeGround } from '../PracticeGround';
import { AlphabetWritingPad } from '../writing/AlphabetWritingPad';
import { GroupChooser, LetterPicker } from './LetterPanels';
import { letterRoom, practiceStart, practiseLetters } from './letterPractice';
import { ModeTabs } from './ModeTabs';
import { ReadCard } from './ReadCard';
import { hasWordPicture, WordPicture } from './WordPicture';

interface AlphabetLetterPracticeProps {
  groupId: AlphabetGroup['id'];
  /** Opens on the writing pad. */
  write: boolean;
}

/**
 * Groups without an entry here are headed by their own label.
 */
const headings: Partial<Record<AlphabetGroup['id'], string>> = { upper: 'ABC', lower: 'abc' };

/** Letters to hear and to write, one at a time. Nothing is judged or kept. */
export function AlphabetLetterPractice({ groupId, write }: AlphabetLetterPracticeProps) {
  const { t } = useAppLanguage();
  const router = useRouter();
  const close = useClose('/read-speak');
  const { buddy } = useLearningGuide();
  const group = alphabetGroup(groupId);
  const { language, items } = group;
  // The write flag is read when the component mounts and not again. A later change of mode has to
  // come through a move.
  const [play, move] = useReducer(practiseLetters, write, practiceStart);
  const { place, writing, panel } = play;
  // Counts on the place lying within the group. That is why next carries the number of letters and
  // why a change of group goes back to the first one.
  const item = items[place]!;
  // Worked out for each letter, since a letter with a picture may need another layout than one
  // without.
  const room = letterRoom(useWindowDimensions(), hasWordPicture(item));
  const { wide, compact, lettersOnPage } = room;
  const { flat } = useLessonRoom();

  // The key names the mode as well as the letter and the count of listens, so going over to
  // writing at place 3 turns alphabet:upper/3/1/false into alphabet:upper/3/1/true.
  const { phase, error } = useLessonNarration({
    line: item.spoken,
    language,
    buddy: buddy.id,
    enabled: play.speaking,
    scopeKey: [`alphabet:${groupId}`, place, play.listens, writing].join('/'),
    audioPolicy: 'saved_first_dynamic',
    authoredAudio: { feature: 'alphabet_practice', contentScope: 'practice' },
  });
  const speaking = phase === 'speaking';
  const loading = phase === 'loading';
  // Hushes only a voice that is already speaking. While a line loads, this would ask for it again,
  // so the card below checks for loading before it calls.
  const listen = () => move({ type: speaking ? 'hush' : 'listen' });

  const chooseMode = (next: boolean) => {
    // Comes before either branch, so the voice stops even where only the route changes.
    move({ type: 'hush' });
    // The capitals are read in their picture book.
    if (groupId === 'upper' && !next) router.setParams({ mode: 'look' });
    else move({ type: 'mode', writing: next });
  };
  const chooseGroup = (id: AlphabetGroup['id']) => {
    // The place has to go back before the group changes. Place 30 of a longer group would find no
    // letter in one of 26, and the lines that read the item would fail.
    move({ type: 'letter', place: 0 });
    router.setParams({ group: id, mode: writing ? 'write' : 'look' });
  };

  // The controls are made once, up here, because the wide and the narrow layout put the same ones
  // in different places.
  const tabs = <ModeTabs writing={writing} onChange={chooseMode} />;
  const listenButton = (
    <Button
      title={loading ? 'Loading…' : speaking ? 'Pause' : 'Listen'}
      icon={speaking ? 'pause' : 'volume-high-outline'}
      loading={loading}
      onPress={listen}
    />
  );
  // Shown only after a failure. Listen is the move for a new attempt, since it asks for the same
  // letter again.
  const again = error && <Button variant="secondary" title="Tap to try the voice again" onPress={() => move({ type: 'listen' })} />;
  // Disabled on the first letter so that the place cannot fall below 0.
  const previous = <RoundButton name="arrow-back" label="Previous letter" disabled={place === 0} onPress={() => move({ type: 'previous' })} />;
  const next = <RoundButton name="arrow-forward" label="Next letter" onPress={() => move({ type: 'next', letters: items.length })} />;

  // The item's id as key gives each letter a pad or card of its own, with nothing left from the
  // one before. In the heading, a symbol that is itself the word is written once; otherwise the
  // two stand side by side, or one above the other in a flat room.
  const card = writing ? (
    <AlphabetWritingPad key={item.id} item={item} hindi={language === 'hi-IN'}>
      <View style={[styles.heading, flat && styles.tall]}>
        {hasWordPicture(item) && <WordPicture item={item} size={48} />}
        <LargeText size={24} translate={false} maxFontSizeMultiplier={flat ? 1 : 1.3} accessibilityRole="header">
          {item.symbol === item.word ? item.symbol : [item.symbol, item.word].join(flat ? '\n' : '  ')}
        </LargeText>
      </View>
    </AlphabetWritingPad>
  ) : (
    <ReadCard key={item.id} item={item} place={place} room={room} buddy={buddy} speaking={speaking} onPress={() => !loading && listen()} />
  );

  // The picker opens on the page that holds the current letter: at place 13 with 12 letters to a
  // page, 13 / 12 rounds down to 1, the second page. Places count from 0, so the label adds one.
  const header = (
    <KidsHeader
      title={headings[groupId] ?? group.label}
      onBack={() => {
        // The voice is stopped first, before the screen is asked to close.
        move({ type: 'hush' });
        close();
      }}
      onHelp={() => move({ type: 'help' })}
    >
      {!wide && <AppText style={s.label}>{`${place + 1}/${items.length}`}</AppText>}
      <IconButton name="grid-outline" label={t('Letters')} onPress={() => move({ type: 'letters', page: Math.floor(place / lettersOnPage) })} />
    </KidsHeader>
  );
  const controls = (
    <View style={styles.controls}>
      {again}
      <View style={styles.row}>
        {previous}
        <View style={styles.fill}>{listenButton}</View>
        {next}
      </View>
    </View>
  );
  // The panel holds one value, a page number, groups or help, so no two of them are open together.
  // Page 0 is a valid page, which is why the picker is given a check of the type and not of truth.
  // On a compact window the pad gets a fixed height, because it has no height to fill inside a
  // scroll view.
  return (
    <>
      <PracticeGround header={header} footer={!wide && controls} maxWidth={wide ? 940 : 650}>
        <View style={[styles.body, wide && styles.sideBySide]}>
          {!wide && tabs}
          {writing && compact ? (
            <ScrollView style={styles.fill}>
              <View style={{ height: wide ? 270 : 355 }}>{card}</View>
            </ScrollView>
          ) : (
            <View style={[styles.fill, !writing && (room.painted || wide ? styles.card : styles.smallCard)]}>{card}</View>
          )}
          {wide && (
            <View style={styles.side}>
              {tabs}
              {again}
              {listenButton}
              <View style={styles.row}>
                {previous}
                <AppText style={s.label}>{`${place + 1} / ${items.length}`}</AppText>
                {next}
              </View>
            </View>
          )}
        </View>
      </PracticeGround>
      <LetterPicker
        group={group}
        place={place}
        page={typeof panel === 'number' ? panel : null}
        lettersOnPage={lettersOnPage}
        onPage={(page) => move({ type: 'letters', page })}
        onLetter={(chosen) => move({ type: 'letter', place: chosen })}
        onGroups={() => move({ type: 'groups' })}
        onClose={() => move({ type: 'close' })}
      />
      <GroupChooser visible={panel === 'groups'} onGroup={chooseGroup} onClose={() => move({ type: 'close' })} />
      <KidsHelp visible={panel === 'help'} onClose={() => move({ type: 'close' })}>
        <AppText translate={false} style={s.h2}>{`${item.symbol} · ${item.word}`}</AppText>
        <AppText translate={false} style={s.body}>
          {item.sentence}
        </AppText>
        {writing ? (
          <>
            <AppText style={s.body}>Trace the pale shape, or try it in the air.</AppText>
            <AppText style={s.body}>Your marks are practice. They are not graded or saved.</AppText>
          </>
        ) : (
          <AppText style={s.body}>Listen, then say the word together.</AppText>
        )}
        {error && <Notice>{error}</Notice>}
      </KidsHelp>
    </>
  );
}

/**
 * Automatic margins centre the small card in the height left over. The side column takes 32%
 * within its limits: in a row 600 wide that is 192, while in one of 940 it would be about 301 and
 * stops at 245.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  body: { flex: 1, gap: 12 },
  sideBySide: { flexDirection: 'row', gap: 16 },
  card: { maxHeight: 640, marginBottom: 6 },
  smallCard: { maxHeight: 330, marginVertical: 'auto' },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  tall: { flexDirection: 'column', minWidth: 84, maxWidth: 124 },
  side: { width: '32%', minWidth: 170, maxWidth: 245, justifyContent: 'center', gap: 12 },
  controls: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
});
