/*
 * Lays out small captioned pictures of what a product is for. Chips lacking a title or a picture
 * are dropped, then the number left picks the layout: up to three spread evenly across a fixed
 * row, more go into a strip that scrolls sideways.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { spacing } from '../themes/layout.ts';
import { NetworkSvgImage } from '../widgets/images/NetworkSvgImage';
import { SarvoText } from '../widgets/text/SarvoText.tsx';

interface ChipData {
  readonly title: string;
  /** Address of an SVG picture. */
  readonly imageUrl: string;
}

/** What a product can be used for. */
export function UsageRow({ chips }: { readonly chips: readonly ChipData[] }) {
  // Filtered before counting: five chips of which two have no picture still get the fixed row.
  // Titles serve as keys, so they must differ within a row.
  const items = chips
    .filter(({ title, imageUrl }) => title !== '' && imageUrl !== '')
    .map((chip) => <Usage key={chip.title} {...chip} />);
  if (items.length <= 3) return <View style={styles.row}>{items}</View>;
  return (
    <ScrollView horizontal tabIndex={0} showsHorizontalScrollIndicator={false} style={styles.strip}>
      {items}
    </ScrollView>
  );
}

function Usage({ title, imageUrl }: ChipData) {
  return (
    <View style={styles.item}>
      <View style={styles.picture}>
        <NetworkSvgImage uri={imageUrl} width={80} height={80} fit="contain" />
      </View>
      <View style={styles.title}>
        <SarvoText.body3 textAlign="center" maxLines={2}>
          {title}
        </SarvoText.body3>
      </View>
    </View>
  );
}

/**
 * The picture's 80, its padding of 8 above and below, and the title's 40 make 136; change them
 * together.
 */
const height = 136;

const styles = StyleSheet.create({
  row: { height, flexDirection: 'row', justifyContent: 'space-evenly' },
  strip: { height, flexGrow: 0 },
  item: { width: 96, flexShrink: 1 },
  picture: { padding: spacing.s },
  title: { height: 40, justifyContent: 'center' },
});
