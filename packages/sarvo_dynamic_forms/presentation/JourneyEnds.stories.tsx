/*
 * Shows JourneyEndScreen in Storybook, with three ends as stories of their own and the rest within
 * reach of a select control.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { JourneyEndScreen } from './JourneyEndScreen.tsx';
import { journeyEnds } from './journeyEnds.ts';

/**
 * The choices are read from journeyEnds, so an end added there can be selected here without a
 * change.
 */
const meta = {
  title: 'Screens/Ends of an application',
  component: JourneyEndScreen,
  parameters: { layout: 'fullscreen' },
  argTypes: { type: { options: Object.keys(journeyEnds), control: 'select' } },
} satisfies Meta<typeof JourneyEndScreen>;
export default meta;

export const Cancelled: StoryObj<typeof meta> = { args: { type: 'cancellation' } };
export const Forgotten: StoryObj<typeof meta> = { args: { type: 'inactivity' } };
export const Rejected: StoryObj<typeof meta> = { args: { type: 'rejection' } };
