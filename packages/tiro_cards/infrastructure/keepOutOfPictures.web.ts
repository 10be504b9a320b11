/** Browsers take no pictures by themselves, and let nobody forbid them. */
export const keepOutOfPictures = () => () => {};
