/** Distances between and inside widgets. */
export const spacing = { xs: 4, s: 8, m: 16, l: 24, xl: 32 } as const;

/** Corner radii: fields and chips, cards and boxes, sheets and dialogs. */
export const radius = { s: 4, m: 8, l: 16 } as const;

/** Pages get no wider than this: in a wide window they stand in its middle. */
export const pageWidth = 640;

/** The least width and height of what a finger has to hit. */
export const touchSize = 44;
