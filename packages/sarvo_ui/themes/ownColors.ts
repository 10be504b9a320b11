/**
 * For what says something by its colour alone, such as a switch: it keeps that where customers have their browser draw
 * pages in colours of their choice. Phones don't know the word.
 */
export const ownColors = { forcedColorAdjust: 'none' } as object;
