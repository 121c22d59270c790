/*
 * Shows the worlds as floating bubbles on a web page inside the app, and as a plain native grid
 * when that page cannot be loaded or shown. The page gets only the language and the tiles as data,
 * and it answers with text messages. Each message is checked against the current worlds before it
 * plays a pop or opens a world. The press handlers stay on the native side; ids connect the two.
 */
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { SvgUri } from 'react-native-svg';
import { useLoad } from '../../api/useLoad';
import { withPageData } from '../../lib/page/data';
import { PageView } from '../../platform/PageView';
import { useAppLanguage } from '../../ui/AppLanguage';
import { KidsArtGrid } from '../../ui/kids/KidsArtGrid';
import { SecondTapShield } from '../../ui/SecondTapShield';
import { readPickerMessage, type PickerData } from './messages';

export interface WorldPickerCard {
  /**
   * Should be unique: it comes back in the page's message, and the first card that has it is
   * opened.
   */
  id: string;
  label: string;
  accessibilityLabel?: string;
  /** A data address; without one the world's own picture. */
  image?: string;
  onPress: () => void;
}

interface FloatingWorldPickerProps {
  worlds: readonly WorldPickerCard[];
  hi: boolean;
  /**
   * Gets the place of the pop in the sequence, from 0, not the index of the world that popped.
   */
  onPop: (step: number) => void;
}

/**
 * Both modules load on demand and together; if either import fails, the whole load rejects.
 */
async function loadPicker() {
  const [{ default: page }, { worldPictures }] = await Promise.all([
    import('../../../generated/pages/picker'),
    import('../../../generated/media/worldPictures'),
  ]);
  return { page, worldPictures };
}

export function FloatingWorldPicker({ worlds, hi, onPop }: FloatingWorldPickerProps) {
  const { t } = useAppLanguage();
  // Nothing here sets this back, so after a failure the plain grid stays until the picker is
  // mounted anew.
  const [failed, setFailed] = useState(false);
  const picker = useLoad('picker', loadPicker);
  // A card's own image wins. The generated pictures are known only once the load has finished.
  const pictureOf = ({ id, image }: WorldPickerCard) => image ?? picker.value?.worldPictures[id] ?? '';
  if (failed || picker.failure) return <PlainWorldGrid worlds={worlds} pictureOf={pictureOf} />;

  const data: PickerData = {
    language: hi ? 'hi' : 'en',
    tiles: worlds.map((world) => ({
      id: world.id,
      label: world.label,
      spoken: world.accessibilityLabel || world.label,
      picture: pictureOf(world),
    })),
  };
  // Text that does not parse, or that names an unknown world, gives null and does nothing.
  const hear = (text: string) => {
    const message = readPickerMessage(
      text,
      worlds.map(({ id }) => id),
    );
    if (message?.type === 'pop') onPop(message.value);
    if (message?.type === 'open') worlds.find(({ id }) => id === message.value)?.onPress();
  };
  return (
    <View style={styles.picker}>
      {picker.value && (
        <PageView
          source={{ html: withPageData(picker.value.page, data) }}
          background="#fffaf1"
          label={t('Choose one')}
          onMessage={hear}
          onFail={() => setFailed(true)}
        />
      )}
      <SecondTapShield />
    </View>
  );
}

/** Stands in where the device cannot show the page. */
function PlainWorldGrid({ worlds, pictureOf }: { worlds: readonly WorldPickerCard[]; pictureOf: (world: WorldPickerCard) => string }) {
  return (
    <ScrollView style={styles.picker} contentContainerStyle={styles.grid}>
      <KidsArtGrid
        choices={worlds.map((world) => ({ ...world, art: <WorldPicture address={pictureOf(world)} /> }))}
      />
    </ScrollView>
  );
}

/**
 * SVG data needs its own renderer, because React Native's Image does not draw SVG on phones. The
 * art is hidden from screen readers.
 */
const WorldPicture = ({ address }: { address: string }) => (
  <View aria-hidden style={styles.art}>
    {address.startsWith('data:image/svg') ? (
      <SvgUri uri={address} width="100%" height="100%" preserveAspectRatio="xMidYMid slice" />
    ) : (
      <Image source={{ uri: address }} fadeDuration={0} resizeMode="cover" style={styles.art} />
    )}
  </View>
);

const styles = StyleSheet.create({
  picker: { flex: 1, minHeight: 0, backgroundColor: '#fffaf1' },
  grid: { paddingVertical: 8 },
  art: { width: '100%', height: '100%' },
});
