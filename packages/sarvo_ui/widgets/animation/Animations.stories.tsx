/*
 * Shows a text that unrolls on request and one that grows and fades in by itself.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { SarvoText } from '../text/SarvoText.tsx';
import { AppearAnimation } from './AppearAnimation.tsx';
import { ExpandCollapse } from './ExpandCollapse.tsx';

const meta = { title: 'Kit/Animations' } satisfies Meta;
export default meta;

const text = 'Bảo hiểm khoản vay chi trả phần dư nợ còn lại khi bạn gặp rủi ro.';

/**
 * Six repeats make the folded part tall enough for its unrolling to be seen.
 */
export const ShowMore: StoryObj = {
  render: () => (
    <ExpandCollapse
      visible={<SarvoText.body2>{text}</SarvoText.body2>}
      expandable={<SarvoText.body2>{text.repeat(6)}</SarvoText.body2>}
    />
  ),
};

/**
 * Plays only on mounting, so the story has to be mounted anew to see it again.
 */
export const Appear: StoryObj = {
  render: () => (
    <AppearAnimation>
      <SarvoText.body2>{text}</SarvoText.body2>
    </AppearAnimation>
  ),
};
