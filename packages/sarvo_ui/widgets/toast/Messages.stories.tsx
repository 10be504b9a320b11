/*
 * Shows each kind of message in the catalogue, one story per case. A story's `show` puts a message
 * on a queue as soon as its `Opener` is mounted, and the button does it again.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useEffect } from 'react';
import { PrimaryButton } from '../buttons/PrimaryButton.tsx';
import { SarvoSnackBar } from './SarvoSnackBar.tsx';
import { showSarvoToast } from './showSarvoToast.tsx';
import { showToast } from './showToast.tsx';

interface OpenerProps {
  readonly show: () => void;
}

function Opener({ show }: OpenerProps) {
  // A second press adds the same text, so the message that is still up begins anew instead of
  // queueing twice.
  useEffect(show, [show]);
  return <PrimaryButton text="Hiện" onPressed={show} />;
}

const meta = { title: 'Kit/Messages', component: Opener } satisfies Meta<typeof Opener>;
export default meta;
type Story = StoryObj<typeof meta>;

/**
 * The label "Hoàn tác" beside it has eight characters, which still fits in the row with the
 * message.
 */
const action = () => showToast('Đã hoàn tác');

export const Toast: Story = { args: { show: () => showToast('Đã gửi email đến nguyen.thi.an@example.vn') } };

export const Success: Story = { args: { show: () => showSarvoToast({ isSuccess: true }) } };

export const Failure: Story = { args: { show: () => showSarvoToast({ isSuccess: false }) } };

export const SnackBar: Story = { args: { show: () => SarvoSnackBar.show('Đã sao chép số hợp đồng') } };

/** The light red on the dark bar is the design's own. */
export const SnackBarWithAction: Story = {
  tags: ['low-contrast'],
  args: { show: () => SarvoSnackBar.show('Đã xóa thẻ', { action, actionLabel: 'Hoàn tác' }) },
};

/**
 * With more than eight characters in its label, the button moves to a row below the message.
 */
export const SnackBarWithLongAction: Story = {
  tags: ['low-contrast'],
  args: {
    show: () =>
      SarvoSnackBar.show('Thiết bị không gọi điện được', { action, actionLabel: 'Sao chép số điện thoại' }),
  },
};
