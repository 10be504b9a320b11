/** A page turns with its window. */
export const OrientationService = {
  lockPortrait: async (): Promise<void> => undefined,
  unlock: async (): Promise<void> => undefined,
};
