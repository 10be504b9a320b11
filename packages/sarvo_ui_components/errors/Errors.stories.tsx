/*
 * Gallery stories for the ways a screen or a part of it can fail, and for the staff ribbon. The
 * stories of AdvancedRetryContainer share their content and props and differ in isLoaded, which
 * decides whether the error stands alone or on a veil over the content.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { SarvoText, spacing } from 'sarvo_ui';
import { AdvancedRetryContainer } from './AdvancedRetryContainer.tsx';
import { BlockBoundary } from './BlockBoundary.tsx';
import { InsiderBanner } from './InsiderBanner.tsx';

const meta = { title: 'Screens/Errors', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const content = (
  <SarvoText.body2 style={{ padding: spacing.xl }}>{'Đã tải trước đó. '.repeat(60)}</SarvoText.body2>
);
const state = { onRetry: () => {}, screenName: 'gallery' };

/**
 * Throws on every draw, so trying again in the story ends at the same fallback.
 */
const Broken = () => {
  throw new Error('For the gallery');
};
export const BrokenBlock: StoryObj = {
  tags: ['throws'],
  parameters: { layout: 'padded' },
  render: () => (
    <BlockBoundary>
      <Broken />
    </BlockBoundary>
  ),
};

/**
 * Nothing was loaded before, so the error's area gets no veil colour.
 */
export const FailedFirst: StoryObj = {
  render: () => (
    <AdvancedRetryContainer {...state} isError isLoading={false} isLoaded={false}>
      {content}
    </AdvancedRetryContainer>
  ),
};

export const FailedAgain: StoryObj = {
  // What is veiled is not there to be read.
  tags: ['low-contrast'],
  render: () => (
    <AdvancedRetryContainer {...state} isError isLoading={false} isLoaded>
      {content}
    </AdvancedRetryContainer>
  ),
};

/**
 * Without show the content would be drawn with no ribbon.
 */
export const Insider: StoryObj = { render: () => <InsiderBanner show>{content}</InsiderBanner> };
