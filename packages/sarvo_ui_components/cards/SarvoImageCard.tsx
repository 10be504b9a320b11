/*
 * A raised card with a picture over its content. The picture's frame is laid out first and
 * measured, and only then is the image requested at exactly that size.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { asImage, radius, SarvoElevation, spacing, useColorTheme } from 'sarvo_ui';

interface SarvoImageCardProps {
  readonly imageUrl: string;
  readonly children: ReactNode;
}

/** A picture with something to read under it. */
export function SarvoImageCard({ imageUrl, children }: SarvoImageCardProps) {
  const { white } = useColorTheme();
  // Undefined until the first layout, so the first render shows an empty frame. The frame already
  // has its height from `aspectRatio`, so the content below does not jump when the picture comes.
  const [width, setWidth] = useState<number>();
  return (
    <SarvoElevation style={[styles.card, { backgroundColor: white }]}>
      <View style={styles.picture} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {width && asImage(imageUrl, { width, height: width / aspectRatio, fit: 'cover', showShimmer: true })}
      </View>
      <View style={styles.content}>{children}</View>
    </SarvoElevation>
  );
}

/** Of the picture. */
const aspectRatio = 328 / 168;

/**
 * Has to stay below `aspectRatio`, which is read here as the module loads. A frame 328 wide is 168
 * high.
 */
const styles = StyleSheet.create({
  card: { borderRadius: radius.m },
  picture: {
    aspectRatio,
    overflow: 'hidden',
    borderTopLeftRadius: radius.m,
    borderTopRightRadius: radius.m,
  },
  content: { padding: spacing.m },
});
