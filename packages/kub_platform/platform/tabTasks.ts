/** Phones open the app once. */
export const tabTasks = {
  /** Says what the app is at, until the answer is called or the app has gone. `onBegun`: from now on others see it. */
  begin:
    (_task: string, _onBegun?: () => void): (() => void) =>
    () => {},
  /** What other browser tabs are at. Nothing where nobody can tell. */
  ofOthers: async (): Promise<readonly string[] | undefined> => [],
};
