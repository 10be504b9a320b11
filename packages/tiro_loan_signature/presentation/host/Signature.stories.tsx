/*
 * Renders the signature's screens in fixed states, without a bloc or a back-end. The helper lays
 * some changes over the initial state, while the visit stories mount their components directly.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { copyWith } from 'sarvo_bloc';
import { now } from 'sarvo_shared_core';
import {
  initialLoanSignatureState,
  type LoanSignatureState,
} from '../../application/host/LoanSignatureState.ts';
import { ShopVisit, VisitInformation } from '../visit/VisitInformation.tsx';
import { LoanSignature } from './LoanSignature.tsx';

const meta = { title: 'Screens/Signature', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};

const show = (changes: Partial<LoanSignatureState>): StoryObj => ({
  render: () => (
    <LoanSignature
      state={copyWith(initialLoanSignatureState, changes)}
      renderers={[]}
      dispatch={act}
      onRetry={act}
      onClose={act}
    />
  ),
});

export const Opening = show({});
/**
 * Both are given, since a field left out keeps its initial value.
 */
export const Failed = show({ isLoading: false, isError: true });
export const PapersMissing: StoryObj = { render: () => <VisitInformation hasMenu /> };
/**
 * The time is worked out at each render as five days from then, so the date shown moves on with
 * the calendar.
 */
export const VisitOfAShop: StoryObj = {
  render: () => (
    <ShopVisit
      posName="Điểm giới thiệu Bến Thành"
      posAddress="12 đường Số 1, Phường Bến Thành"
      posTime={now().add({ days: 5 })}
    />
  ),
};
