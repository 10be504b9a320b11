/*
 * Shows the consent view in its different states without a bloc. The stories lay their changes
 * over a state that is asking with the real notice, and the handlers do nothing.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { DataScoreState } from '../../application/DataScoreBloc.ts';
import { consentNotice } from './consentNotice.ts';
import { LegalConsentView } from './LegalConsentView.tsx';

const meta = { title: 'Screens/Legal consent', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
const asking: DataScoreState = { step: 'asking', consent: consentNotice, checkBoxIsAgree: false };

/**
 * Without onLeave there is no way back to login and the main button has its longer text, so only
 * AtHome passes one.
 */
const show = (changes: Partial<DataScoreState>, onLeave?: () => void): StoryObj => ({
  render: () => (
    <LegalConsentView
      state={{ ...asking, ...changes }}
      onChecked={act}
      onAgree={act}
      onLeave={onLeave}
      onRetry={act}
    />
  ),
});

export const AtHome = show({}, act);
export const InAnApplication = show({ checkBoxIsAgree: true });
export const OnItsWay = show({ step: 'saving', checkBoxIsAgree: true });
export const Loading = show({ step: 'loading' });
export const WithoutAText = show({ step: 'failed' });
