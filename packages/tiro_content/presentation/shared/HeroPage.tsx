import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { asImage, radius, useColorTheme, usePageWidth } from 'sarvo_ui';

/** Of the picture: the same as on cards, or a part of it would be cut off. */
const aspectRatio = 328 / 168;

interface HeroPageProps {
  readonly imageUrl: string;
  readonly children: ReactNode;
  /** Finds the picture. */
  readonly testID?: string;
}

/** A picture as wide as the page, and a sheet that begins on its lower edge. */
export function HeroPage({ imageUrl, children, testID }: HeroPageProps) {
  const { white } = useColorTheme();
  const width = usePageWidth();
  return (
    <View>
      {imageUrl !== '' &&
        asImage(imageUrl, { width, height: width / aspectRatio, fit: 'cover', showShimmer: true, testID })}
      <View style={[styles.sheet, imageUrl !== '' && styles.overlap, { backgroundColor: white }]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: radius.l, borderTopRightRadius: radius.l },
  overlap: { marginTop: -radius.l },
});
