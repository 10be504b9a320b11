/*
 * Shows the alert banner in each of its four kinds, with and without a close icon, a button,
 * padding and rounded top corners. `text` from `args` reaches each `render`, so editing it in
 * Storybook changes every banner but the success one, which has a short text of its own.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { PrimaryButton } from '../buttons/PrimaryButton.tsx';
import { Alert } from './Alert.tsx';

const meta = {
  title: 'Kit/Alerts',
  component: Alert,
  args: { text: 'Khoản vay của bạn đã quá hạn 5 ngày. Vui lòng thanh toán để tránh phí phạt.' },
} satisfies Meta<typeof Alert>;
export default meta;
/**
 * Stories take only `text`, because each `render` sets `type` and the other props itself.
 */
type Story = StoryObj<{ text: string }>;

export const Kinds: Story = {
  render: ({ text }) => (
    <>
      <Alert type="error" text={text} allCornersRounded />
      <Alert type="success" text="Đã thanh toán" allCornersRounded hasPadding />
      <Alert type="info" text={text} onClose={() => {}} />
      <Alert
        type="error"
        text={text}
        hasPadding
        allCornersRounded
        onClose={() => {}}
        button={<PrimaryButton text="Thanh toán ngay" onPressed={() => {}} />}
      />
    </>
  ),
};

/** The orange on its pale ground is the design's own. */
export const Warning: Story = {
  tags: ['low-contrast'],
  render: ({ text }) => <Alert type="warning" text={text} allCornersRounded />,
};
