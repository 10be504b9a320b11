/** Of the bundler, for a file that did not arrive. */
const names = ['AsyncRequireError'];

/** Whether the network, or a newer version on the host, kept code from the app. Anything else is a fault in it. */
export const isMissingCode = (error: unknown): boolean =>
  error instanceof Error && names.includes(error.name);
