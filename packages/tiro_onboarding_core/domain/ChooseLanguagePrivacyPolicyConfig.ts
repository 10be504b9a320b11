import { token } from 'sarvo_core';

/** What the market wants on the first choice of a language. */
export interface ChooseLanguagePrivacyPolicyConfig {
  /** Whether going on counts as an agreement with the legal documents. */
  readonly showPrivacyPolicyAndTerms: boolean;
}
export const ChooseLanguagePrivacyPolicyConfig = token<ChooseLanguagePrivacyPolicyConfig>(
  'ChooseLanguagePrivacyPolicyConfig',
);
