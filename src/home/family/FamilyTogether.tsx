/*
 * Lists the family games as cards and, once one is tapped, shows its steps in place of the list.
 * The chosen game is state of the list component, so closing a game brings the list back. The step
 * count belongs to the step view, which is mounted afresh for each game opened and so begins at
 * the first step. Both views use the Hindi texts when the app language is 'hi' and the others
 * otherwise.
 */
import { useState } from 'react';
import { StyleSheet, View, useWindowDimensions } from 'react-native';
import { useAppLanguage } from '../../ui/AppLanguage';
import { AppText } from '../../ui/AppText';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { Pressable } from '../../ui/Pressable';
import { ScenePicture } from '../../ui/ScenePicture';
import { C, F } from '../../ui/theme';
import { familyGameScenes } from './familyPictures';
import { FAMILY_PLAY, type FamilyGame, type FamilyGameId } from './familyPlay';

/**
 * The intersection keeps the text fields general but narrows id to the known ids, which the
 * picture lookup needs as its key.
 */
type Game = FamilyGame & { id: FamilyGameId };

/** The list of games, and the one that is being played. */
export function FamilyTogether() {
  const [game, setGame] = useState<Game | null>(null);
  const { language } = useAppLanguage();
  const { width, fontScale } = useWindowDimensions();
  if (game) return <FamilyGameSteps game={game} onClose={() => setGame(null)} />;

  // Large text counts as a narrower screen: a width of 390 at font scale 1 stays 390 and gives two
  // columns, but at scale 1.3 it becomes 300 and gives one. The lower bound of 1 keeps small text
  // from counting as extra width.
  const columns = Math.min(width, 620) / Math.max(1, fontScale) < 340 ? 1 : 2;
  return (
    <View style={styles.list}>
      {FAMILY_PLAY.map((one) => {
        const title = language === 'hi' ? one.hi : one.title;
        // Two cards of 47% leave 6% of the row for the gap of 12, and flexGrow then fills what
        // remains.
        return (
          <Pressable
            key={one.id}
            accessibilityRole="button"
            accessibilityLabel={title}
            onPress={() => setGame(one)}
            style={({ pressed }) => [styles.card, { flexBasis: columns === 1 ? '100%' : '47%' }, pressed && styles.pressed]}
          >
            <ScenePicture source={familyGameScenes[one.id]} style={{ aspectRatio: columns === 1 ? 2.28 : 1.92 }} />
            <View style={styles.caption}>
              <AppText translate={false} style={styles.name}>
                {title}
              </AppText>
              <Icon name="chevron-forward" size={18} color={C.accent} />
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

function FamilyGameSteps({ game, onClose }: { game: Game; onClose: () => void }) {
  // Runs from 0 to 2. The button that raises it is drawn only below 2, so it cannot pass the last
  // step.
  const [step, setStep] = useState(0);
  const { language, t } = useAppLanguage();
  // Two steps come from the game and a shared closing one makes three. Only the closing one goes
  // through t, because the others are already in the chosen language.
  const steps = [...(language === 'hi' ? game.stepsHi : game.steps), t('Tell each other what you enjoyed.')];
  return (
    <View style={styles.game}>
      <ScenePicture source={familyGameScenes[game.id]} style={styles.scene} />
      <View style={styles.words}>
        <AppText translate={false} accessibilityRole="header" style={styles.title}>
          {language === 'hi' ? game.hi : game.title}
        </AppText>
        <AppText translate={false} aria-live="polite" style={styles.step}>
          {steps[step]}
        </AppText>
        {step < 2 && <Button title={step === 0 ? 'Next' : 'We tried it'} onPress={() => setStep(step + 1)} />}
        <Button title="Games" variant="secondary" onPress={onClose} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  card: { flexGrow: 1, overflow: 'hidden', borderRadius: 22, backgroundColor: C.paper, borderWidth: 1, borderColor: C.line },
  pressed: { opacity: 0.82, transform: [{ scale: 0.985 }] },
  caption: { flexGrow: 1, minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 10, paddingLeft: 13, paddingRight: 9 },
  name: { flex: 1, fontFamily: F.strong, fontSize: 16, lineHeight: 21 },
  game: { gap: 18 },
  scene: { aspectRatio: 764 / 335, borderRadius: 24 },
  words: { gap: 12 },
  title: { fontFamily: F.display, fontSize: 28, lineHeight: 36, letterSpacing: -0.6 },
  step: { fontFamily: F.body, fontSize: 21, lineHeight: 31, marginBottom: 6 },
});
