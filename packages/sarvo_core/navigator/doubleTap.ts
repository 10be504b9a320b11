/** The second tap of a double one comes sooner. */
export const doubleTapMilliseconds = 400;
