/*
 * Draws paper bridges on two supports, as a flat sheet or a folded one, and words what is being
 * compared. The art strings are joined once when the module loads, and the components pick one by
 * its key. The mode decides the layout: two plan cards for compare-plans, otherwise one column
 * with a flat and a folded bridge above either trial results or the setup.
 */
import { StyleSheet, View } from 'react-native';
import { AppText } from '../../ui/AppText';
import { C, s } from '../../ui/theme';
import { flatPaper, foldedPaper, support } from '../drawing/bridge';
import { Sketch } from '../drawing/Sketch';
import type { Drawn } from './drawn';
import { panel } from './panel';

/**
 * The first numbers lie 220 apart here (40 and 260) but 160 apart in near (70 and 230), so near
 * has the smaller gap.
 */
const far = support(40, 62, 60, 50) + support(260, 62, 60, 50);
const near = support(70, 62, 60, 50) + support(230, 62, 60, 50);

/**
 * Supports come first in each string, because later SVG shapes are painted over earlier ones and
 * the paper has to lie on top.
 */
const bridges = {
  flat: far + flatPaper(58),
  folded: far + foldedPaper([80, 100, 280, 260], 62, 44),
  'folded and near': near + foldedPaper([100, 120, 260, 245], 62, 44),
} as const;

const Bridge = ({ form, height = 105 }: { form: keyof typeof bridges; height?: number }) => <Sketch art={bridges[form]} high={120} height={height} />;

const Caption = ({ children }: { children: string }) => (
  <AppText translate={false} style={s.small}>
    {children}
  </AppText>
);

/** Two sheets that carry counters, one of them folded. */
export function BridgePictures({ scene: { mode, numbers }, say }: Drawn<'fair-comparison'>) {
  if (mode === 'compare-plans') {
    // Plan A changes one thing against the flat bridge and plan B three. The keys in the middle
    // must exist in bridges; as const keeps them literal, or they would not type-check as form.
    const plans = [
      ['A', 'folded', say('Only paper form differs; original paper and gap match.', 'सिर्फ कागज़ का रूप अलग; मूल कागज़ और दूरी समान।')],
      ['B', 'folded and near', say('Form, original paper size and support gap differ.', 'रूप, मूल कागज़ का माप और सहारों की दूरी अलग।')],
    ] as const;
    return (
      <View style={styles.plans}>
        {plans.map(([name, folded, caption]) => (
          <View key={name} style={styles.plan}>
            <AppText translate={false} style={s.h2}>
              {name}
            </AppText>
            <Bridge form="flat" height={60} />
            <Bridge form={folded} height={60} />
            <Caption>{caption}</Caption>
          </View>
        ))}
      </View>
    );
  }
  // The order is flat, folded, flat, folded: 5, 12, 6, 11 would read as 5 / 12 for trial 1 and 6 /
  // 11 for trial 2.
  const [flat1, folded1, flat2, folded2] = numbers;
  const trials = [[flat1, folded1], [flat2, folded2]];
  return (
    <View style={[styles.column, styles.panel]}>
      <Bridge form="flat" />
      <Bridge form="folded" />
      {mode === 'results' ? (
        <>
          {trials.map(([flat, folded], index) => (
            <AppText key={index} translate={false} style={s.h2}>
              {`${say('Trial', 'कोशिश')} ${index + 1}: ${flat} / ${folded}`}
            </AppText>
          ))}
          <Caption>{say('Flat / folded · invented practice results', 'चपटा / मोड़ा · काल्पनिक नतीजे')}</Caption>
        </>
      ) : (
        <Caption>
          {say(
            'Original paper 12×6 cm · gap 8 cm · identical tokens one at a time at centre · pictured plan. Folding changes geometry.',
            'मूल कागज़ 12×6 सेमी · दूरी 8 सेमी · एक-एक समान टोकन बीच में रखें · चित्र की योजना; मुड़े रूप का हर माप समान नहीं।',
          )}
        </Caption>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 12 },
  panel: { ...panel, padding: 14 },
  /** What is compared stands side by side. */
  plans: { flexDirection: 'row', gap: 10 },
  plan: { flex: 1, gap: 8, padding: 10, borderRadius: 18, borderWidth: 1, borderColor: C.line, backgroundColor: C.paper },
});
