/**
 * The address as Android's downloads take it, which refuse a blank or a "|" that browsers let pass. What is encoded
 * already stays as it is.
 */
export const strictAddress = (url: string): string => encodeURI(url).replace(/%25([\da-f]{2})/gi, '%$1');
