/*
 * Gives packages a way to hear of downloaded texts, through a listener on a provider found by
 * token.
 */
import { token } from '../locator/ServiceLocator.ts';
import type { Translations } from './Translations.ts';

/** Hands downloaded texts to the packages. */
export interface IL10nProvider {
  addTranslationListener(listener: (translations: Translations) => void): void;
}
export const IL10nProvider = token<IL10nProvider>('IL10nProvider');
