/** A page has none. */
export const findLogFile = async (): Promise<string | undefined> => undefined;
