/*
 * Prepares every story before it draws: the fonts load as side effects of their imports, and the
 * locale picked in the toolbar goes both to the message loader and to the app frame around the
 * story.
 */
import '@fontsource/lexend/400.css';
import '@fontsource/lexend/600.css';
import '@fontsource/poppins/400.css';
import '@fontsource/poppins/600.css';
import type { Preview } from '@storybook/react-native-web-vite';
import { Messages } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { GalleryApp } from '../gallery/GalleryApp.tsx';

// Runs once, as the module loads, and a change of locale in the toolbar doesn't run it again.
CurrencyFormatter.init('vnd');

/**
 * Storybook finishes the loaders before it renders, so the decorator and the story start only
 * after `setLocale` has settled.
 */
export default {
  initialGlobals: { locale: 'vi_VN' },
  globalTypes: {
    locale: {
      description: 'Language of the texts',
      toolbar: { icon: 'globe', items: ['vi_VN', 'en_VN', 'hi_IN'], dynamicTitle: true },
    },
  },
  parameters: {
    viewport: {
      options: {
        narrow: { name: 'Narrow phone', styles: { width: '360px', height: '740px' } },
        wide: { name: 'Wide phone', styles: { width: '430px', height: '932px' } },
      },
    },
  },
  loaders: [({ globals }) => Messages.setLocale(globals.locale)],
  decorators: [
    (Story, { globals, parameters }) => (
      <GalleryApp locale={globals.locale} isFullscreen={parameters.layout === 'fullscreen'}>
        <Story />
      </GalleryApp>
    ),
  ],
} satisfies Preview;
