/*
 * Shows the heading components in Storybook, grouped into three stories: section headings, main
 * headings, and rows under a heading. The stories share one title, subtitle, chip and icon, so the
 * variants differ only in their props and can be compared side by side.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { picture } from '../../assets/picture.ts';
import { argb } from '../../themes/colors.ts';
import { HeadingButton } from '../buttons/HeadingButton.tsx';
import { SimpleChip } from '../chips/SimpleChip.tsx';
import { SvgPicture } from '../images/SvgPicture';
import { LabelValue } from './LabelValue.tsx';
import { MainHeading } from './MainHeading.tsx';
import { Section } from './Section.tsx';
import { SectionHeading } from './SectionHeading.tsx';
import { SectionTitle } from './SectionTitle.tsx';

const meta = { title: 'Kit/Headings', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const title = 'Khoản vay tiền mặt của bạn';
const subtitle = 'Hợp đồng 3800012345, trả góp hằng tháng đến hết tháng 12';
const chip = (
  <SimpleChip label="Quá hạn" theme={{ textColor: argb(0xffbd0811), backgroundColor: argb(0xfffff2f3) }} />
);
/**
 * Draws the picture square. The stories ask for 32 and 104 where the heading has a fixed box of
 * that size, for an avatar and for an image.
 */
const icon = (size: number) => (
  <SvgPicture markup={picture('cash', { hasGround: true })} width={size} height={size} fit="contain" />
);

/**
 * The two headings with a chip differ only in `direction`: the first has it beside the title, the
 * second beside title and subtitle together.
 */
export const SectionHeadings: StoryObj = {
  render: () => (
    <>
      <SectionHeading title={title} />
      <SectionHeading title={title} subtitle={subtitle} avatar={icon(32)} />
      <SectionHeading
        title={title}
        subtitle={subtitle}
        button={<HeadingButton text="Xem" onPressed={() => {}} />}
      />
      <SectionHeading title={title} subtitle={subtitle} chip={chip} />
      <SectionHeading title={title} subtitle={subtitle} chip={chip} direction="horizontal" />
      <SectionHeading title={title} isLoading />
    </>
  ),
};

/**
 * The last one shows its image only where the page is at least 320 wide.
 */
export const MainHeadings: StoryObj = {
  render: () => (
    <>
      <MainHeading title={title} subtitle={subtitle} />
      <MainHeading title={title} subtitle={subtitle} centerAlign icon={icon(64)} />
      <MainHeading title={title} subtitle={subtitle} image={icon(104)} />
    </>
  ),
};

/**
 * Three rows give two dividers. The last row has no value and shows its placeholder instead.
 */
export const Rows: StoryObj = {
  render: () => (
    <>
      <SectionTitle title="Thông tin hợp đồng" />
      <Section heading={<SectionHeading title={title} />}>
        <LabelValue label="Số tiền vay" value="12.500.000 ₫" />
        <LabelValue label="Lãi suất trả chậm" value="2,5 % một tháng" onInfoTap={() => {}} />
        <LabelValue label="Ngày đến hạn" isLoading />
      </Section>
    </>
  ),
};
