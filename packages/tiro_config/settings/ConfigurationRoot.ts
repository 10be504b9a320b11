import { emailAddressPattern } from 'sarvo_shared_core';

/** Rules that the back-end may change without a new app. Expressions are texts, as they arrive. */
export interface ConfigurationRoot {
  readonly tiroIdentity: TiroIdentityConfiguration;
}

export interface TiroIdentityConfiguration {
  readonly passwordLength: number;
  readonly passwordRegex: string;
  readonly emailRegex: string;
  readonly passwordRegexLength: string;
  readonly passwordRegexDigitsLowerCaseUperCaseLetters: string;
  readonly passwordRegexSpecialCharacters: string;
  readonly threeRepeatingConsecutiveDigits: string;
  readonly threeSucceedingConsecutiveDigits: string;
}

export const environmentConfigSeed: ConfigurationRoot = {
  tiroIdentity: {
    passwordLength: 6,
    passwordRegex: String.raw`^(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])(?=.*[@#$~&*§~±!%^()_+{}:|<>?,."])\S{8,}$`,
    emailRegex: emailAddressPattern,
    passwordRegexLength: String.raw`^\S{8,}`,
    passwordRegexDigitsLowerCaseUperCaseLetters: String.raw`^(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])\S{0,}$`,
    passwordRegexSpecialCharacters: String.raw`^(?=.*[±!@#$%^&*()_+{}:"|<>?,.\/;"\\[\]])\S{0,}$`,
    threeRepeatingConsecutiveDigits: String.raw`(.*[0-9])\1{2,}`,
    threeSucceedingConsecutiveDigits: '(012|123|234|345|456|567|678|789|987|876|765|654|543|432|321|210)',
  },
};
