/*
 * Shows the content for a visit to a shop in Storybook in three states, each made by `show` from
 * the same sample props.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { ComponentProps } from 'react';
import { parseDateTime } from 'sarvo_shared_core';
import { PosWaitingContent } from './PosWaitingContent.tsx';

const meta = { title: 'Screens/Visit to a shop', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * `changes` is spread last, so an explicit `undefined` replaces a sample as well; `NothingKnown`
 * depends on that.
 */
const show = (changes: Partial<ComponentProps<typeof PosWaitingContent>>): StoryObj => ({
  render: () => (
    <PosWaitingContent
      posInfo="Điểm giới thiệu Bến Thành, 12 đường Số 1"
      visitDate={parseDateTime('2026-12-31T15:30:00')}
      documents={['Bảng lương', 'Hợp đồng lao động']}
      qrData={undefined}
      applicationCode="2005C9B9"
      onShowPartnerStores={() => {}}
      {...changes}
    />
  ),
});

/**
 * No button for partner stores here although the callback is set, since that takes a code too.
 */
export const AtTheChosenShop = show({});
export const WithACode = show({ qrData: 'https://tiro.example/application/2005C9B9' });
/**
 * Of the rows only the one on documents remains.
 */
export const NothingKnown = show({ posInfo: undefined, visitDate: undefined, documents: [] });
