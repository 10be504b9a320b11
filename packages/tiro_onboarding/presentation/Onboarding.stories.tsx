/*
 * Shows the onboarding view in Storybook, full screen. The callbacks do nothing, so the story
 * needs neither tracking nor the consents bloc.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { OnboardingCarouselView } from './OnboardingCarouselView.tsx';

const meta = { title: 'Screens/First start', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};

export const Carousel: StoryObj = {
  render: () => (
    <OnboardingCarouselView onPageChanged={act} onCreateAccount={act} onLogin={act} onContinueAsGuest={act} />
  ),
};
