/** Whether the customer points with a mouse or the like, which can't swipe. */
export const hasMouse = (): boolean => matchMedia('(hover: hover) and (pointer: fine)').matches;
