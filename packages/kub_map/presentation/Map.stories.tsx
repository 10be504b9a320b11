/*
 * Shows the map with three stores, of which one is chosen by tapping its pin. The story holds the
 * chosen id and rebuilds the markers from it, as a screen that uses the map would have to.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { WebPages } from 'sarvo_shared_core';
import { testWebPages } from 'sarvo_ui_components/testWebPages';
import { KubGoogleMap } from '../index.ts';

const meta = { title: 'Platform/Map', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const target = { latitude: 10.7769, longitude: 106.7009 };
/**
 * The stores lie on a slanting line: the first at 10.7769, 106.6979, the second at 10.7809,
 * 106.7009.
 */
const stores = ['Quận 1', 'Quận 3', 'Bình Thạnh'].map((label, index) => ({
  id: label,
  label,
  position: { latitude: target.latitude + 0.004 * index, longitude: target.longitude + 0.003 * (index - 1) },
}));

export const Stores: StoryObj = {
  render: function Stores() {
    // Has to come before the map renders, because the web map asks for `WebPages` to find its
    // tiles.
    useSarvoCore().di.registerSingleton(WebPages, testWebPages);
    const [chosen, setChosen] = useState('Quận 3');
    const markers = stores.map((store) => ({
      ...store,
      isSelected: store.id === chosen,
      onTap: () => setChosen(store.id),
    }));
    return <KubGoogleMap target={target} markers={markers} />;
  },
};
