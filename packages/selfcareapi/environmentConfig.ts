import { type ApiClient, dateTime, defineApi, get, integer, model, type TypeOf, text } from 'sarvo_api';

/** What passwords, phone numbers and e-mail addresses must look like; the rules are regular expressions. */
export const TiroIdentityConfig = model({
  passwordLength: integer,
  passwordRegex: text,
  passwordRegexLength: text,
  passwordRegexDigitsLowerCaseUperCaseLetters: text, // Spelt like this by the back-end.
  passwordRegexSpecialCharacters: text,
  phonePrefix: text,
  phoneRegex: text,
  phoneMaxLength: integer,
  emailRegex: text,
  backOfficeWorkingHoursBegin: dateTime,
  backOfficeWorkingHoursEnd: dateTime,
  threeRepeatingConsecutiveDigits: text,
  threeSucceedingConsecutiveDigits: text,
});
export type TiroIdentityConfig = TypeOf<typeof TiroIdentityConfig>;

export const ConfigRoot = model({
  tiroIdentity: TiroIdentityConfig,
});
export type ConfigRoot = TypeOf<typeof ConfigRoot>;

export const EnvironmentConfigApi = defineApi('EnvironmentConfigApi', 'tiro_api_zud', {
  envConfigGet: get('/env-config', { reply: ConfigRoot }),
});
export type EnvironmentConfigApi = ApiClient<typeof EnvironmentConfigApi>;
