/*
 * Describes the rules for passwords and e-mail addresses, and gives the values that each market
 * starts with. The separate password patterns let single requirements be tested apart from the
 * whole.
 */
import { emailAddressPattern } from 'sarvo_shared_core';

/** Rules that the back-end may change without a new app. */
export interface ConfigurationRoot {
  readonly tiroIdentity: TiroIdentityConfiguration;
}

export interface TiroIdentityConfiguration {
  readonly passwordLength: number;
  readonly passwordRegex: RegExp;
  readonly emailRegex: RegExp;
  readonly passwordRegexLength: RegExp;
  readonly passwordRegexDigitsLowerCaseUperCaseLetters: RegExp;
  readonly passwordRegexSpecialCharacters: RegExp;
  /**
   * A match means that the run is there: in '111' the group takes '1' and finds it twice more.
   */
  readonly threeRepeatingConsecutiveDigits: RegExp;
  /**
   * Rising and falling runs both match, as '123' and '321' do; '135' and '890' don't.
   */
  readonly threeSucceedingConsecutiveDigits: RegExp;
}

/**
 * The lookaheads test from the start without using up characters, so the kinds may come in any
 * order: 'Abcdef1@' fits passwordRegex. The literals have no g flag, so test() keeps no position
 * between calls.
 */
export const environmentConfigSeed: ConfigurationRoot = {
  tiroIdentity: {
    passwordLength: 6,
    passwordRegex: /^(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])(?=.*[@#$~&*§~±!%^()_+{}:|<>?,."])\S{8,}$/,
    emailRegex: new RegExp(emailAddressPattern),
    passwordRegexLength: /^\S{8,}/,
    passwordRegexDigitsLowerCaseUperCaseLetters: /^(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])\S{0,}$/,
    passwordRegexSpecialCharacters: /^(?=.*[±!@#$%^&*()_+{}:"|<>?,./;"\\[\]])\S{0,}$/,
    threeRepeatingConsecutiveDigits: /(.*[0-9])\1{2,}/,
    threeSucceedingConsecutiveDigits: /(012|123|234|345|456|567|678|789|987|876|765|654|543|432|321|210)/,
  },
};
