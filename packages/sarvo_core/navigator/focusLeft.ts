/** What had the focus inside an element when that went out of reach. */
export const focusLeft = new WeakMap<Element, Element>();
