import type { OtpRecipientType } from 'mobilecommonapi';

const usualLength = (recipientType: OtpRecipientType) => (recipientType === 'email' ? 4 : 6);

/** How long codes are, and where they stand in a message. */
export const OtpCodeHelper = {
  getCodeMaxLength(recipientType: OtpRecipientType, codeMaxLength?: number): number {
    return codeMaxLength ?? usualLength(recipientType);
  },

  getCodeMinLength(recipientType: OtpRecipientType, codeMinLength?: number, codeMaxLength?: number): number {
    const longest = OtpCodeHelper.getCodeMaxLength(recipientType, codeMaxLength);
    return Math.min(longest, codeMinLength ?? usualLength(recipientType));
  },

  /** The empty text where the message holds no code. */
  getCodeFromMessage(message: string | undefined, recipientType: OtpRecipientType): string {
    if (!message?.includes('OTP')) return '';
    const [firstLine = ''] = message.split(/\r\n|\r|\n/);
    return new RegExp(`[0-9]{${usualLength(recipientType)}}`).exec(firstLine)?.[0] ?? '';
  },

  /** The code in what was pasted, such as a whole message. The empty text where none or several numbers can be it. */
  getPastedCode(text: string, shortest: number, longest: number): string {
    const isLongEnough = ({ length }: string) => length >= shortest && length <= longest;
    const numbers = /^[\d\s-]+$/.test(text) ? [text.replace(/\D/g, '')] : (text.match(/\d+/g) ?? []);
    const [code = '', ...others] = numbers.filter(isLongEnough);
    return others.length === 0 ? code : '';
  },
};
