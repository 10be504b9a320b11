import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ExpansionHeaderRow,
  ListDivider,
  MenuItemRow,
  SarvoText,
  SectionDivider,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import { StickyFooterShadow } from '../scaffold/StickyFooterShadow.tsx';

/** One entry of a menu, and what stands between it and the next. */
export interface ListMenuItem {
  readonly icon?: ReactNode;
  /** An entry without a title draws only what stands below it: the first group's title comes so. */
  readonly title: string;
  /** Puts a thick band under the entry in place of a thin line. */
  readonly sectionDividerBelow?: boolean;
  /** Heads the entries that follow. */
  readonly sectionTitleBelow?: string;
  /** Opens them in place of acting. */
  readonly subItems?: readonly ListMenuItem[];
  readonly onTap?: (() => void) | undefined;
  /** Stands in for the arrow. */
  readonly trailing?: ReactNode;
  /** Draws the entry as a grey band that heads a group. */
  readonly isHeader?: boolean;
  readonly testID?: string;
}

interface MenuListViewProps {
  readonly items: readonly ListMenuItem[];
  /** The menu is the whole page. Otherwise it scrolls with the one it stands on. */
  readonly scrollable: boolean;
}

export function MenuListView({ items, scrollable }: MenuListViewProps) {
  const rows = items.map((item, index) => (
    <Fragment key={String(index)}>
      {item.title !== '' && <MenuListViewRow item={item} />}
      {index < items.length - 1 && <Separator item={item} />}
    </Fragment>
  ));
  return scrollable ? <StickyFooterShadow content={rows} /> : <View>{rows}</View>;
}

function MenuListViewRow({ item }: { readonly item: ListMenuItem }) {
  const { backgroundGreyDark, textSecondary } = useColorTheme();
  const { title, subItems, onTap, testID } = item;
  if (item.isHeader) {
    return (
      <View style={[styles.header, { backgroundColor: backgroundGreyDark }]} testID={testID}>
        <SarvoText.caption1 role="heading" aria-level={2} color={textSecondary}>
          {title}
        </SarvoText.caption1>
      </View>
    );
  }
  if (subItems) {
    return (
      <ExpansionHeaderRow title={title} onTap={onTap} testID={testID}>
        <MenuListView items={subItems} scrollable={false} />
      </ExpansionHeaderRow>
    );
  }
  return (
    <MenuItemRow icon={item.icon} label={title} onTap={onTap} trailing={item.trailing} testID={testID} />
  );
}

function Separator({ item }: { readonly item: ListMenuItem }) {
  const { textSecondary } = useColorTheme();
  const { sectionDividerBelow, sectionTitleBelow = '' } = item;
  return (
    <>
      {sectionDividerBelow ? <SectionDivider /> : <ListDivider />}
      {sectionTitleBelow.trim() !== '' && (
        <View style={styles.sectionTitle}>
          <SarvoText.caption1 role="heading" aria-level={2} color={textSecondary}>
            {sectionTitleBelow.toUpperCase()}
          </SarvoText.caption1>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: spacing.m, paddingVertical: spacing.xs },
  sectionTitle: { padding: spacing.m },
});
