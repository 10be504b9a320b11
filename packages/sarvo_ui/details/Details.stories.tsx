/*
 * Shows the detail rows in Storybook with Vietnamese sample texts, one story for amounts and one
 * for longer texts. The constants they share are not exported, because Storybook takes named
 * exports for stories.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { SarvoIconButton } from '../widgets/buttons/SarvoIconButton.tsx';
import { SarvoIcon } from '../widgets/icons/SarvoIcon.tsx';
import { ListDivider } from '../widgets/list/ListDivider.tsx';
import { DescriptiveInfoListItem } from './DescriptiveInfoListItem.tsx';
import { ExtendedInfoListItem } from './ExtendedInfoListItem.tsx';
import { IconedInfoListItem } from './IconedInfoListItem.tsx';
import { InfoListItem } from './InfoListItem.tsx';
import { ListDetailAmount } from './ListDetailAmount.tsx';

const meta = { title: 'Kit/Details' } satisfies Meta;
export default meta;

/**
 * Spread into a row, it fills both texts; with only one of them the row would show no information
 * icon.
 */
const info = { infoTitle: 'Dư nợ gốc', infoText: 'Số tiền vay còn lại, chưa gồm lãi và phí.' };
/**
 * Does nothing when pressed. In a row that also has an explanation it stands before the
 * information icon.
 */
const copy = <SarvoIconButton icon="copy_outline" label="Sao chép" onPressed={() => {}} />;

/**
 * Covers rows with and without an explanation, highlighted, without a value, and in bold. The last
 * one passes no `chipTheme`, so its chip is green.
 */
export const Amounts: StoryObj = {
  render: () => (
    <>
      <InfoListItem label="Dư nợ gốc còn lại" value="12.500.000 ₫" {...info} />
      <InfoListItem label="Tổng cộng phải trả hôm nay" value="14.250.000 ₫" isHighlighted />
      <InfoListItem label="Đã gồm phí trả nợ trước hạn" />
      <ListDivider />
      <ExtendedInfoListItem title="Số hợp đồng" value="3812345678" iconButton={copy} {...info} />
      <ExtendedInfoListItem title="Tổng tiền" value="14.250.000 ₫" boldTitle boldValue />
      <ListDivider />
      <ListDetailAmount label="Phí bảo hiểm khoản vay" value="350.000 ₫" chipText="Đã trả" subValue="Kỳ 3" />
    </>
  ),
};

/**
 * The long address makes the description wrap; the icon rows show a title with a subtitle and one
 * alone.
 */
export const Texts: StoryObj = {
  render: () => (
    <>
      <DescriptiveInfoListItem
        label="Địa chỉ"
        description="Số 12, ngõ 34, đường Nguyễn Thị Minh Khai, Quận 3, Thành phố Hồ Chí Minh"
      />
      <IconedInfoListItem
        icon={<SarvoIcon name="documents_outline" size={32} />}
        title="Mang theo bản gốc giấy tờ tùy thân khi đến cửa hàng"
        subtitle="Bản sao không được chấp nhận"
      />
      <IconedInfoListItem icon={<SarvoIcon name="calendar_outline" size={32} />} title="Đúng giờ hẹn" />
    </>
  ),
};
