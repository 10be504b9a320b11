import { Fragment, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { SideScroll } from '../../carousel/SideScroll.tsx';
import { MenuItemRow } from '../../lists/MenuItemRow.tsx';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing } from '../../themes/layout.ts';
import { snapping } from '../../utils/snapping.ts';
import { usePageWidth } from '../../utils/usePageWidth.ts';
import { SarvoIcon } from '../icons/SarvoIcon.tsx';
import type { SarvoIconName } from '../icons/SarvoIcons.ts';
import { asImage } from '../images/asImage.tsx';
import { ListDivider } from '../list/ListDivider.tsx';
import { beltLayout, type ItemWidth, itemRoom } from './beltLayout.ts';

/** A shortcut: how it is drawn in a row, and what a menu needs to draw it as one of its rows. */
export interface IActionBeltItem {
  readonly id: string;
  readonly child: ReactElement;
  readonly label: string;
  readonly icon?: SarvoIconName | undefined;
  /** Stands in for the icon. */
  readonly imageUrl?: string | undefined;
  readonly badge?: string | undefined;
  readonly onPressed: () => void;
  readonly testID?: string | undefined;
}

/** Without an `itemWidth`, the captions say how wide items are, and `minItemWidth` how wide at least. */
type ActionBeltProps = ItemWidth & {
  readonly items: readonly IActionBeltItem[];
  /** Makes every item of a scrolling belt equally wide. */
  readonly fixedWidthItems?: boolean;
};

/** Shortcuts: one or two as a menu, others in a row, which scrolls where they don't fit. */
export function ActionBelt({ items, fixedWidthItems = false, ...widths }: ActionBeltProps) {
  const pageWidth = usePageWidth();
  if (items.length === 0) return null;
  if (items.length <= 2) return <ColumnActionBelt items={items} />;
  const room = items.length <= 4 ? itemRoom.narrowest : itemRoom.widest;
  if (items.length * room <= pageWidth) return <RowActionBelt items={items} />;
  const labels = items.map(({ label }) => label);
  const { width, gap } = beltLayout({ ...widths, labels, pageWidth, fixedWidthItems });
  const snap = snapping(width + gap, spacing.s);
  // Long words take the room between two icons. Their own padding keeps them apart.
  const captionWidth = Math.min(itemRoom.widest, width + gap);
  return (
    <SideScroll
      {...snap}
      testID="__actionBeltScrollable__"
      style={[styles.strip, snap.style]}
      contentContainerStyle={styles.start}
    >
      {items.map(({ id, child }) => (
        <View key={id} style={{ marginRight: gap, width: fixedWidthItems ? width : undefined }}>
          <View style={[styles.item, fixedWidthItems && { marginHorizontal: (width - captionWidth) / 2 }]}>
            {child}
          </View>
        </View>
      ))}
    </SideScroll>
  );
}

function RowActionBelt({ items }: Pick<ActionBeltProps, 'items'>) {
  return (
    <View style={styles.row}>
      {items.map(({ id, child }) => (
        <View key={id} style={styles.cell}>
          {child}
        </View>
      ))}
    </View>
  );
}

function ColumnActionBelt({ items }: Pick<ActionBeltProps, 'items'>) {
  const { white, primary } = useColorTheme();
  return (
    <View style={{ backgroundColor: white }}>
      {items.map(({ id, icon, imageUrl, label, onPressed, badge, testID }, index) => (
        <Fragment key={id}>
          {index > 0 && <ListDivider />}
          <MenuItemRow
            icon={
              icon ? (
                <SarvoIcon name={icon} color={primary} />
              ) : (
                asImage(imageUrl, { width: 24, height: 24, fit: 'scaleDown' })
              )
            }
            label={label}
            onTap={onPressed}
            badge={badge}
            testID={testID}
          />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: 92, flexGrow: 0 },
  // Keeps the first caption off the page's edge.
  start: { paddingLeft: spacing.s },
  item: { flexGrow: 1 },
  row: { flexDirection: 'row', paddingHorizontal: spacing.s },
  // As wide as its neighbours: long captions take a second line, and push none off the page.
  cell: { flex: 1, alignItems: 'center' },
});
