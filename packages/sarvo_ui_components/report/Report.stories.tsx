/*
 * Shows the report form, and web pages with and without `showMenu`, each on a full screen. The
 * decorator in `meta` wraps every story here, and submitting does nothing.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useSarvoCore } from 'sarvo_core';
import { WebPages } from 'sarvo_shared_core';
import { testWebPages } from '../testing/testWebPages.ts';
import { WebViewScreen } from '../web_view/WebViewScreen.tsx';
import { ReportErrorScreen } from './ReportErrorScreen.tsx';

const meta = {
  title: 'Screens/Report and web pages',
  parameters: { layout: 'fullscreen' },
  decorators: [
    (Story) => {
      // Must come before the story is drawn: `ReportErrorScreen` looks up `WebPages` while it
      // renders.
      useSarvoCore().di.registerSingleton(WebPages, testWebPages);
      return <Story />;
    },
  ],
} satisfies Meta;
export default meta;

export const Report: StoryObj = { render: () => <ReportErrorScreen onSubmit={() => {}} /> };

export const OwnPage: StoryObj = {
  render: () => <WebViewScreen arguments={{ url: 'https://www.tiro.example/help', title: 'Trợ giúp' }} />,
};

export const PageOfOthers: StoryObj = {
  render: () => (
    <WebViewScreen
      arguments={{ url: 'https://partner.example/offers/2026', title: 'Ưu đãi', showMenu: true }}
    />
  ),
};
