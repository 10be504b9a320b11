/*
 * Storybook pages for the two signs of waiting: the turning circle in three sizes, and the shimmer
 * over a pair of texts.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { SarvoText } from '../text/SarvoText.tsx';
import { SarvoProgressIndicator } from './SarvoProgressIndicator.tsx';
import { SarvoShimmer } from './SarvoShimmer.tsx';

const meta = { title: 'Kit/Waiting' } satisfies Meta;
export default meta;

/**
 * The stroke gets thinner with the size, down to 1 at 16, so that the small circles stay open in
 * the middle.
 */
export const Spinner: StoryObj = {
  render: () => (
    <>
      <SarvoProgressIndicator />
      <SarvoProgressIndicator width={24} height={24} strokeWidth={2} />
      <SarvoProgressIndicator width={16} height={16} strokeWidth={1} />
    </>
  ),
};

export const Shimmer: StoryObj<{ isLoading: boolean }> = {
  args: { isLoading: true },
  // The shimmer takes its shape from these texts, so switching `isLoading` off shows them in the
  // same place.
  render: ({ isLoading }) => (
    <SarvoShimmer isLoading={isLoading}>
      <SarvoText.header5>12.500.000 ₫</SarvoText.header5>
      <SarvoText.body2>Khoản vay tiền mặt, trả hằng tháng</SarvoText.body2>
    </SarvoShimmer>
  ),
};
