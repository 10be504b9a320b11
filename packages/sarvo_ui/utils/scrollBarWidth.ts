/** Phones draw theirs over the page. */
export const scrollBarWidth = (): number => 0;
