/** Once everything that waits for nothing else has run. */
export const settled = () => new Promise((resolve) => setTimeout(resolve));
