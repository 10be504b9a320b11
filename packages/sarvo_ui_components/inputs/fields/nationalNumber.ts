import type { PhoneNumberConfig } from 'sarvo_shared_core';
import { edit, onlyDigits, type TextInputFormatter } from 'sarvo_ui';

/** A number alone, or behind what it is called: "tel:+84901234567", "SĐT: 0901–234–567". */
const pastedNumber = /^(?:.*:)?\s*([+(\d][\s\d+().\p{Pd}−]+)$/su;

/**
 * Numbers are pasted as address books and messages have them: "+84 901-234-567". Once one is whole, the field
 * shows it as it is dialled at home. Anything else stays as it is typed, such as a user name.
 */
export const nationalNumber = ({ phoneNumberPattern, country }: PhoneNumberConfig): TextInputFormatter => ({
  formatEditUpdate(_, typed) {
    const [, pasted] = pastedNumber.exec(typed.text) ?? [];
    if (pasted === undefined) return typed;
    // "00" is how "+" is dialled.
    const digits = onlyDigits(pasted).replace(/^00/, '');
    const home = digits.startsWith(country.phoneCode) ? digits.slice(country.phoneCode.length) : '';
    const number = [digits, home, `0${home}`].find((it) => phoneNumberPattern.test(it));
    return number === undefined || number === typed.text ? typed : edit(number);
  },
});
