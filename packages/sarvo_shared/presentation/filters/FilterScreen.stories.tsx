/*
 * Shows the filter screen in Storybook with a price range, a multiple choice of fourteen makers
 * and a single choice of order. Each comes with something already chosen.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Filter, FilterId, FilterItem } from 'sarvo_shared_core';
import { FilterScreen } from './FilterScreen.tsx';

const meta = { title: 'Screens/Filters', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const makers = 'Anvora,Bexel,Corvo,Dalmi,Elkano,Ferro,Gantel,Hovia,Ilmar,Jonto,Kestra,Lumo,Mirel,Nordo'
  .split(',')
  .map((id) => FilterItem({ id, selected: id === 'Kestra' }));

/**
 * The range of 2 to 15 million lies inside initial bounds of 0 to 20 million, so it appears
 * narrowed. The last filter names no type, which makes it a single choice.
 */
const filters = [
  Filter({
    id: new FilterId('PRICES'),
    label: 'Giá',
    filterType: 'range',
    min: 2_000_000,
    max: 15_000_000,
    initialMin: 0,
    initialMax: 20_000_000,
    items: [],
  }),
  Filter({ id: new FilterId('maker'), label: 'Hãng sản xuất', filterType: 'multi', items: makers }),
  Filter({
    id: new FilterId('order'),
    label: 'Sắp xếp',
    items: [
      FilterItem({ id: 'new', label: 'Mới nhất', selected: true }),
      FilterItem({ id: 'cheap', label: 'Giá thấp đến cao' }),
    ],
  }),
];

export const Products: StoryObj = { render: () => <FilterScreen filters={filters} /> };
