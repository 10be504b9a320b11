/*
 * Hands an SVG picture and its texts to a Placeholder inside a live region; the bare import of
 * pictures.ts binds no name here and runs that module for its effects.
 */
import '../pictures.ts';
import { StyleSheet, View } from 'react-native';
import { AssetSvgImage, LiveRegion, spacing } from 'sarvo_ui';
import { Placeholder } from 'sarvo_ui_components';

interface IconWithTextProps {
  readonly asset: string;
  readonly size?: number;
  readonly title?: string;
  readonly text: string;
}

/** Stands in the place of a whole screen's list that has nothing to show. */
export function IconWithText({ asset, size = 110, ...texts }: IconWithTextProps) {
  // The live region is given text alone, while title and text both reach the Placeholder through
  // the spread. A caller that leaves out size gets a 110 by 110 picture.
  return (
    <LiveRegion isNews text={texts.text} style={styles.page}>
      <Placeholder
        image={
          <View style={styles.image}>
            <AssetSvgImage package="tiro_content" name={asset} width={size} height={size} />
          </View>
        }
        {...texts}
      />
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: spacing.xl, paddingTop: 64 },
  image: { paddingBottom: spacing.s },
});
