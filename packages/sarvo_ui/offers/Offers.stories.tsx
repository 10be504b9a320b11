/*
 * Shows offers as cards and as banners, and the blocks that explain them, in three stories for
 * Storybook. One sample offer feeds the cards and banners, and each use overrides just the props
 * it wants to vary. Pictures mostly come from the kit's own markup, turned into data addresses, so
 * that components which expect an address can draw them without a server.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { ScrollView, View } from 'react-native';
import { picture } from '../assets/picture.ts';
import { spacing } from '../themes/layout.ts';
import { SvgPicture } from '../widgets/images/SvgPicture';
import { InfoTile } from './InfoTile.tsx';
import { NonSelectableInfoBlockSmall } from './NonSelectableInfoBlockSmall.tsx';
import { OfferBanner } from './OfferBanner.tsx';
import { OfferCard } from './OfferCard.tsx';
import { UsageRow } from './UsageRow.tsx';

const meta = { title: 'Kit/Offers' } satisfies Meta;
export default meta;

/**
 * The markup has to be encoded, as a bare `#` in it, for instance in a colour, would end the
 * address there.
 */
const address = (name: Parameters<typeof picture>[0]) =>
  `data:image/svg+xml,${encodeURIComponent(picture(name))}`;

/**
 * Spread first in each use, so that props written after it win.
 */
const offer = {
  label: 'Vay tiền mặt dành riêng cho bạn',
  amount: '120.000.000 ₫',
  description: 'Nhận tiền trong ngày, không cần chứng minh thu nhập, trả góp đến 48 tháng',
  imageUrl: 'packages/sarvo_ui/assets/images/placeholder.svg',
  buttonText: 'Khám phá ngay',
  onTap: () => {},
  isInRow: false,
  isLoading: false,
};

/**
 * A card alone, then two in a row that scrolls sideways: one without an amount and one still
 * loading. The cards in the row need `isInRow` to get their narrower width.
 */
export const Cards: StoryObj = {
  render: () => (
    <View style={{ gap: spacing.m }}>
      <OfferCard {...offer} />
      <ScrollView horizontal contentContainerStyle={{ gap: spacing.s }}>
        <OfferCard {...offer} isInRow amount="" />
        <OfferCard {...offer} isInRow isLoading />
      </ScrollView>
    </View>
  ),
};

/**
 * The negative margin lets the banners reach past the story's edges by `spacing.s` on either side.
 * The second one shows the placeholder, which ignores the texts it is given.
 */
export const Banners: StoryObj = {
  render: () => (
    <View style={{ gap: spacing.m, marginHorizontal: -spacing.s }}>
      <OfferBanner {...offer} imageUrl={address('cash')} />
      <OfferBanner {...offer} isLoading />
    </View>
  ),
};

/**
 * The third title is much longer than the others, to show how a chip deals with it.
 */
const chips = [
  { title: 'Mua xe máy', imageUrl: address('truck') },
  { title: 'Sửa nhà', imageUrl: address('house') },
  { title: 'Khám chữa bệnh cho gia đình', imageUrl: address('medical') },
  { title: 'Đám cưới', imageUrl: address('rings') },
];

/**
 * `UsageRow` is drawn with three chips and then with all four, to compare the two layouts. Below
 * it stand a block with pictures from addresses and a single tile with its picture drawn directly
 * from markup.
 */
export const Usages: StoryObj = {
  render: () => (
    <>
      <UsageRow chips={chips.slice(0, 3)} />
      <UsageRow chips={chips} />
      <NonSelectableInfoBlockSmall
        infoBlock={{
          title: 'Các bước đăng ký',
          data: [
            {
              title: 'Chụp ảnh giấy tờ',
              description: 'Căn cước công dân còn hạn, rõ nét, không bị lóa và không bị che góc',
              imageUrl: address('idCard'),
            },
            { title: 'Ký hợp đồng', description: 'Bằng mã OTP', imageUrl: address('contract') },
          ],
        }}
      />
      <InfoTile
        picture={<SvgPicture markup={picture('clock')} width={32} height={32} fit="contain" />}
        title="Duyệt trong 5 phút"
        description={offer.description}
      />
    </>
  ),
};
