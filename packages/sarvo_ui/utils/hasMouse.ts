/** Phones are made for fingers. */
export const hasMouse = (): boolean => false;
