/*
 * Shows the PIN view in two fixed states, half typed with hidden digits and repeated correctly
 * with visible ones; the keys do nothing.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { PinView } from './PinView.tsx';

const meta = { title: 'Screens/Card PIN', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
const keys = { onDigit: act, onBackspace: act, onToggleShown: act };

export const Typing: StoryObj = {
  render: () => <PinView title="Cài đặt mã PIN mới" pin="25" isShown={false} {...keys} />,
};

export const Repeated: StoryObj = {
  render: () => <PinView title="Nhập lại mã PIN mới" pin="2580" isShown isRight {...keys} />,
};
