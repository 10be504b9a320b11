/*
 * Shows how the belt changes its form with the number of its items, and how it looks while they
 * load. One list of seven shortcuts feeds the first three belts, cut to length for each.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Pressable, View } from 'react-native';
import { spacing } from '../../themes/layout.ts';
import { SarvoIcon } from '../icons/SarvoIcon.tsx';
import type { SarvoIconName } from '../icons/SarvoIcons.ts';
import { SarvoText } from '../text/SarvoText.tsx';
import { ActionBelt, type IActionBeltItem } from './ActionBelt.tsx';
import { actionBeltLoadingItems } from './actionBeltLoadingItems.tsx';

const meta = { title: 'Kit/Action belt', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const shortcuts: readonly (readonly [SarvoIconName, string])[] = [
  ['cash_outline', 'Thanh toán'],
  ['qr_code_outline', 'Quét mã'],
  ['gift_outline', 'Ưu đãi của bạn'],
  ['documents_outline', 'Hợp đồng'],
  ['call_outline', 'Tổng đài'],
  ['calendar_outline', 'Nhắc lịch'],
  ['shop_outline', 'Cửa hàng'],
];

/**
 * Rows and scrolling belts draw `child`, while a menu ignores it and builds its row from `icon`,
 * `label` and `onPressed`. The label is also the id, which the belt uses as a key, so no two
 * shortcuts may share one.
 */
const items: readonly IActionBeltItem[] = shortcuts.map(([icon, label]) => ({
  id: label,
  icon,
  label,
  onPressed: () => {},
  child: (
    <Pressable role="button" style={{ alignItems: 'center', minWidth: 48 }}>
      <SarvoIcon name={icon} size={32} />
      <SarvoText.caption2 textAlign="center">{label}</SarvoText.caption2>
    </Pressable>
  ),
}));

export const ByNumber: StoryObj = {
  // Two items become a menu. Four stand in a row if the page has 4 × 80 = 320 of room, and scroll
  // otherwise. Seven would need 7 × 100 = 700, so they scroll on a phone, here with equal widths.
  render: () => (
    <View style={{ gap: spacing.l }}>
      <ActionBelt items={items.slice(0, 2)} minItemWidth={72} />
      <ActionBelt items={items.slice(0, 4)} minItemWidth={72} />
      <ActionBelt items={items} minItemWidth={72} fixedWidthItems />
      <ActionBelt items={actionBeltLoadingItems} minItemWidth={72} />
    </View>
  ),
};
