/*
 * Shows both language views in Storybook with Hindi and English for India. The callbacks do
 * nothing and the selection is fixed, so pressing a language leaves Hindi chosen.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { LocaleInfo } from 'sarvo_localizations';
import { OnboardingChooseLanguageView } from './OnboardingChooseLanguageView.tsx';
import { OnboardingLanguageSelectionView } from './OnboardingLanguageSelectionView.tsx';

const meta = { title: 'Screens/First language', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
/**
 * Serves as list entry, selection and default. Its country IN also brings up the AboutCompany note
 * in the Tiles story.
 */
const hindi = new LocaleInfo('hi', 'IN');
const locales = [hindi, new LocaleInfo('en', 'IN')];

export const Buttons: StoryObj = {
  render: () => (
    <OnboardingChooseLanguageView
      locales={locales}
      selectedLocale={hindi}
      showsTerms
      onSelected={act}
      onDocumentOpened={act}
      onContinue={act}
    />
  ),
};

export const Tiles: StoryObj = {
  render: () => (
    <OnboardingLanguageSelectionView
      locales={locales}
      selectedLocale={hindi}
      defaultLocale={hindi}
      onSelected={act}
      onContinue={act}
    />
  ),
};
