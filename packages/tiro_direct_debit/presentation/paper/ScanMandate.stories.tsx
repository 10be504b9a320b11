/*
 * Shows the view of the paper mandate at its start, ready to send, and while sending, without any
 * service behind it.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { ComponentProps } from 'react';
import { ScanMandateView } from './ScanMandateView.tsx';

const meta = { title: 'Screens/Mandate on paper', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};

/**
 * Everything counts as done unless a story says otherwise: state is spread last, so Start's three
 * false values win over the defaults.
 */
const Screen = (state: Partial<ComponentProps<typeof ScanMandateView>>) => (
  <ScanMandateView
    hasForm
    hasPhoto
    isAgreed
    isSending={false}
    onGetForm={act}
    onPhotograph={act}
    onShowSample={act}
    onAgreed={act}
    onContinue={act}
    {...state}
  />
);

export const Start: StoryObj = {
  render: () => <Screen hasForm={false} hasPhoto={false} isAgreed={false} />,
};
export const Ready: StoryObj = { render: () => <Screen /> };
export const Sending: StoryObj = { render: () => <Screen isSending /> };
