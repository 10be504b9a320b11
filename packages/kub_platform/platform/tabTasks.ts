/** Phones open the app once. */
export const tabTasks = {
  /** Says what the app is at, until the answer is called or the app has gone. */
  begin:
    (_task: string): (() => void) =>
    () => {},
  /** What other browser tabs are at. Nothing where nobody can tell. */
  ofOthers: async (): Promise<readonly string[] | undefined> => [],
};
