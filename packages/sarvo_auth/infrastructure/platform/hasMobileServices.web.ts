/**
 * Answers true at once, without asking a native module.
 */
export const hasMobileServices = async (): Promise<boolean> => true;
