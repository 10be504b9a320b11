/** A record's name as logs may show it: some hold a phone number, an e-mail address or a contract. */
export const loggedKey = (key: string): string => (/[\d@]/.test(key) ? '…' : key);
