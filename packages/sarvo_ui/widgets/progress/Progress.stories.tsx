/*
 * Storybook pages for the loading mascot, the round gauge, the step bar, the status graph and the
 * step card. The stories draw fixed sample values, apart from the graph, whose percent comes from
 * a control. The cards share one set of props and one picture, which is registered while the
 * module loads and so before a card is drawn.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';
import { picture } from '../../assets/picture.ts';
import { argb } from '../../themes/colors.ts';
import { spacing } from '../../themes/layout.ts';
import { registerPictures } from '../images/assets.ts';
import { SarvoText } from '../text/SarvoText.tsx';
import { Loading } from './Loading.tsx';
import { ProgressBar } from './ProgressBar.tsx';
import { RoundGauge } from './RoundGauge.tsx';
import { StatusGraph } from './StatusGraph.tsx';
import { StepItem } from './StepItem.tsx';

const meta = { title: 'Kit/Progress' } satisfies Meta;
export default meta;

export const Mascot: StoryObj = {
  render: () => (
    <>
      <Loading />
      <Loading isFullScreen />
    </>
  ),
};

/**
 * Each share is drawn as a full ring and as a larger gauge with a gap below. Share 0 leaves the
 * bare track, and 0.3 with an arc of 0.7 fills 0.3 * 0.7 = 0.21 of the circle.
 */
export const Gauge: StoryObj = {
  render: () => (
    <View style={{ gap: spacing.l, alignItems: 'center' }}>
      {[0, 0.3, 1].map((share) => (
        <View key={share} style={{ flexDirection: 'row', gap: spacing.l, alignItems: 'center' }}>
          <RoundGauge share={share} colors={[argb(0xff05834e), argb(0xff14810a)]} />
          <RoundGauge
            share={share}
            colors={[argb(0xffff9b00), argb(0xffffdc50)]}
            size={200}
            lineWidth={16}
            arc={0.7}
          >
            <SarvoText.header5>{`${share * 100} %`}</SarvoText.header5>
          </RoundGauge>
        </View>
      ))}
    </View>
  ),
};

export const Steps: StoryObj = { render: () => <ProgressBar currentStep={2} totalSteps={5} /> };

/**
 * The range goes past both ends on purpose of the clamp in StatusGraph: 1.4 draws a full bar and
 * -0.2 an empty one.
 */
export const Graph: StoryObj<{ percent: number }> = {
  args: { percent: 0.4 },
  argTypes: { percent: { control: { type: 'range', min: -0.2, max: 1.4, step: 0.1 } } },
  render: ({ percent }) => (
    <View style={{ gap: spacing.l }}>
      <StatusGraph color={argb(0xff35b520)} percent={percent} lineHeight={12} flat={false} />
      <StatusGraph
        color={argb(0xff0077c8)}
        percent={percent}
        lineHeight={8}
        flat
        header={<SarvoText.body2>Đã trả 5.000.000 ₫</SarvoText.body2>}
        bottomLeft={<SarvoText.caption2>Còn lại 7.500.000 ₫</SarvoText.caption2>}
        bottomRight={<SarvoText.caption2>Tổng 12.500.000 ₫</SarvoText.caption2>}
      />
    </View>
  ),
};

// The name and the package must match `image` and `imagePackage` below, which StepItem hands to
// AssetSvgImage.
registerPictures('gallery', { 'id.svg': picture('idCard') });

/**
 * Spread first into each card, so that what a card names after it wins.
 */
const step = {
  image: 'id.svg',
  imagePackage: 'gallery',
  title: 'Giấy tờ tùy thân',
  description: 'Chụp hai mặt căn cước công dân của bạn',
  actionText: 'Thêm thông tin',
  completedActionText: 'Chỉnh sửa',
  isCompleted: false,
  hasError: false,
  showAction: true,
  hasBorder: true,
  // Does nothing, but has to be there: without a handler StepItem makes no card tappable.
  onTap: () => {},
};

/**
 * "wrong" is completed too, yet shows the alert in place of the checkmark. "plain" has no button,
 * so its whole card answers.
 */
export const Checklist: StoryObj = {
  render: () => (
    <>
      <StepItem {...step} id="open" />
      <StepItem {...step} id="done" isCompleted />
      <StepItem {...step} id="wrong" isCompleted hasError isCardTappable />
      <StepItem {...step} id="plain" showAction={false} isCompleted />
    </>
  ),
};
