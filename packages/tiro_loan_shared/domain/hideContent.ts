/** Leaves the last three characters of an identity number to be read. */
export const hideContent = (text = ''): string =>
  text.replace(/^(.*)(.{3})/, (_, hidden: string, end: string) => '*'.repeat(hidden.length) + end);
