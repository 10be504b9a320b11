import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { asImage, radius, useColorTheme } from 'sarvo_ui';

const imageHeight = 200;

interface HeroPageProps {
  readonly imageUrl: string;
  readonly children: ReactNode;
}

/** A picture over the full width, and a sheet that begins on its lower edge. */
export function HeroPage({ imageUrl, children }: HeroPageProps) {
  const { white } = useColorTheme();
  const { width } = useWindowDimensions();
  return (
    <View>
      {imageUrl !== '' && asImage(imageUrl, { width, height: imageHeight, fit: 'cover', showShimmer: true })}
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
