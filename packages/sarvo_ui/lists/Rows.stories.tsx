/*
 * Shows the rows that lists are built from, in two stories for Storybook. Each story hands one
 * array of rows to `Divided`, which draws them in order with a line between neighbours. The rows
 * differ in which optional props they get, so that full, sparse and overlong ones stand under each
 * other. They share one handler, one long text and one chip from the top of the file.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Fragment, type ReactNode } from 'react';
import { SimpleChip } from '../widgets/chips/SimpleChip.tsx';
import { SarvoIcon } from '../widgets/icons/SarvoIcon.tsx';
import { ListDivider } from '../widgets/list/ListDivider.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { DefaultListItemRow } from './DefaultListItemRow.tsx';
import { ExpansionHeaderRow } from './ExpansionHeaderRow.tsx';
import { ListItem } from './ListItem.tsx';
import { ListItemRow } from './ListItemRow.tsx';
import { ListItemRowExpandable } from './ListItemRowExpandable.tsx';
import { MenuItemRow } from './MenuItemRow.tsx';
import { PricedListItemRow } from './PricedListItemRow.tsx';
import { UnorderedList } from './UnorderedList.tsx';

const meta = { title: 'Kit/Rows' } satisfies Meta;
export default meta;

/**
 * Does nothing when called. Rows that leave it out show how they look without a tap handler.
 */
const act = () => {};
/**
 * Serves as label, title, subtitle and bullet text, to show how each of these copes with more
 * words than fit on a narrow line.
 */
const long = 'Thanh toán tại Siêu thị Điện máy Nguyễn Kim, chi nhánh Trần Hưng Đạo, Quận 1';
/**
 * One element can stand in several rows, as React treats it only as a description of what to draw.
 */
const chip = <SimpleChip theme={{ textColor: '#14810A', backgroundColor: '#D1EFE3' }} label="Đã trả" />;

/**
 * Every row but the first gets a divider above it, so six rows have five lines and none at either
 * end. `children` has to be an array, which is why the stories pass a single array in braces. The
 * index is good enough as a key because the rows never change their order.
 */
function Divided({ children }: { readonly children: readonly ReactNode[] }) {
  return children.map((row, index) => (
    <Fragment key={String(index)}>
      {index > 0 && <ListDivider />}
      {row}
    </Fragment>
  ));
}

/**
 * The second row fills every slot of `ListItem`, the first and third only some. The fifth passes
 * `showArrow={false}` and has no handler.
 */
export const Transactions: StoryObj = {
  render: () => (
    <Divided>
      {[
        <ListItem key="1" label="Kỳ 3" value="1.250.000 ₫" chipAlignment="left" onTap={act} />,
        <ListItem
          key="2"
          label={long}
          subLabel="12/12/2026"
          value="-12.500.000 ₫"
          subValue="Đang xử lý"
          chipAlignment="left"
          chip={chip}
          onTap={act}
        />,
        <ListItem key="3" label="Kỳ 4" chip={chip} chipAlignment="right" onTap={act} />,
        <ListItemRow key="4" title={long} titleMaxLines={2} subtitle={long} showArrow onTap={act} />,
        <ListItemRow key="5" title="Kỳ 5" value="1.250.000 ₫" chipText="Đã trả" showArrow={false} />,
        <ListItemRowExpandable
          key="6"
          title="Chuyển khoản"
          subtitle="12/12/2026"
          value="1.250.000 ₫"
          detailLabel="Mã giao dịch"
          detailValue="FT26346098123"
        />,
      ]}
    </Divided>
  ),
};

/**
 * `strikeThrough` is shown both off and on, and the two expandable headers differ in
 * `initiallyExpanded`, so one story shows both states.
 */
export const Ways: StoryObj = {
  render: () => (
    <Divided>
      {[
        <DefaultListItemRow
          key="1"
          title="Cần thêm giấy tờ cho khoản vay của bạn"
          subtitle="Còn 2 ngày"
          icon={<SarvoIcon name="documents_outline" size={32} />}
          onTap={act}
        />,
        <PricedListItemRow
          key="2"
          title="Máy giặt lồng ngang"
          value="8.990.000 ₫"
          caption="12 kỳ"
          chipText="Sắp đến hạn"
          strikeThrough={false}
          onTap={act}
        />,
        <PricedListItemRow key="3" title="Phí quản lý" value="12.000 ₫" strikeThrough />,
        <MenuItemRow
          key="4"
          label="Hợp đồng"
          icon={<SarvoIcon name="documents_outline" />}
          badge="2"
          onTap={act}
        />,
        <MenuItemRow key="5" label="Chưa dùng được" />,
        <ExpansionHeaderRow key="6" title="Điều kiện áp dụng" initiallyExpanded>
          <UnorderedList items={['Khách hàng mới', long]} />
        </ExpansionHeaderRow>,
        <ExpansionHeaderRow key="7" title="Thời gian">
          <SarvoText.body2>Đến hết tháng 12</SarvoText.body2>
        </ExpansionHeaderRow>,
      ]}
    </Divided>
  ),
};
