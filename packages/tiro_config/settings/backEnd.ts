/** Most addresses end in "/": what is asked for is put behind it. */
export const withSlash = (address: string): string => (/[^/]$/.test(address) ? `${address}/` : address);

/** For those that the app puts a "/" behind where it uses them. */
export const withoutSlash = (address: string): string => address.replace(/\/$/, '');

export const apiBaseUrl = withSlash(process.env.EXPO_PUBLIC_API_URL ?? 'http://localhost:4010/');

/** The one that `npm start` runs speaks no https. */
export const isLocalBackEnd = !apiBaseUrl.startsWith('https:');

/**
 * Something that only the lender knows, and that is invented for the local back-end. No customer reads it: the build
 * stops where customers need it, and what else needs it is not offered (`.env.example`).
 */
export const invented = (value: string): string => (isLocalBackEnd ? value : '');
