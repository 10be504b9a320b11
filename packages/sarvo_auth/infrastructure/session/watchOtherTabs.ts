/** There are none. */
export function watchOtherTabs(): void {}
