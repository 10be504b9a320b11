/*
 * Shows the card order view in Storybook for a replacement, a missing address and a virtual card
 * whose order is being sent, with fixed data and no requests.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { toCard } from '../../infrastructure/toCard.ts';
import { CardOrderView } from './CardOrderView.tsx';

const meta = { title: 'Screens/Card orders', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Stands in for reloading and ordering, so those taps do nothing here.
 */
const act = () => {};
const address = {
  value: '12, Lê Lợi, Quận 1, TP. Hồ Chí Minh',
  isLoading: false,
  isError: false,
  reload: act,
};

function Order({ isVirtualCard = false, isLoading = false, isOffline = false }) {
  // Real state, so the choice in the view can be switched in the story.
  const [cancelsNow, setCancelsNow] = useState(false);
  return (
    <CardOrderView
      card={toCard({ isVirtualCard })}
      cancelsNow={cancelsNow}
      address={isOffline ? { ...address, value: undefined, isError: true } : address}
      hotline="1900 000 000"
      isLoading={isLoading}
      onChanged={setCancelsNow}
      onOrder={act}
    />
  );
}

export const Replacement: StoryObj = { render: () => <Order /> };
/**
 * The address is undefined with isError set, as after a failed load.
 */
export const ReplacementWithoutAddress: StoryObj = { render: () => <Order isOffline /> };
export const PlasticCardOrdered: StoryObj = { render: () => <Order isVirtualCard isLoading /> };
