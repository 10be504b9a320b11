/** Phones show the app upright, and don't zoom it. */
export const isLowWindow = (_lowest: number): boolean => false;
