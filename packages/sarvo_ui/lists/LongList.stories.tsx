/*
 * Shows a thousand rows in a `SarvoList`, to see how it behaves with far more than fits on a
 * screen.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { ListDivider } from '../widgets/list/ListDivider.tsx';
import { ListItemRow } from './ListItemRow.tsx';
import { SarvoList } from './SarvoList.tsx';

const meta = { title: 'Kit/Long list', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Worked out from the index, so each run shows the same rows: index 1 gives day 2 and 7919 % 990 =
 * 989, shown as "989.000 ₫".
 */
const transactions = Array.from({ length: 1000 }, (_, index) => ({
  id: String(index),
  title: `Thanh toán kỳ ${index + 1} tại siêu thị điện máy`,
  date: `${(index % 28) + 1}/12/2026`,
  amount: `${(index * 7919) % 990}.000 ₫`,
}));

/**
 * Title and subtitle keep to one line each, so that all rows are equally high, as the single
 * `rowHeight` expects.
 */
const drawTransaction = ({ title, date, amount }: (typeof transactions)[number]) => (
  <>
    <ListItemRow
      title={title}
      titleMaxLines={1}
      subtitle={date}
      value={amount}
      chipText="Đã trả"
      showArrow
      onTap={() => {}}
    />
    <ListDivider />
  </>
);

export const Rows: StoryObj = {
  render: () => (
    <SarvoList
      data={transactions}
      keyExtractor={({ id }) => id}
      renderItem={drawTransaction}
      rowHeight={77}
    />
  ),
};
