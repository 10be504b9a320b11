/** Ten digits as they are dialled in the country: a 0 and nine more. */
export const isPhoneNumberValid = (phoneNumber: string): boolean => /^0\d{9}$/.test(phoneNumber);
