import { randomUuid } from './randomUuid.web.ts';

const tab = randomUuid();
const prefix = 'task ';

/** By locks that nobody waits for: a browser gives them back as soon as their tab has gone. */
export const tabTasks = {
  begin(task: string, onBegun = () => {}): () => void {
    const { promise, resolve } = Promise.withResolvers<void>();
    const run = () => {
      onBegun();
      return promise;
    };
    // Without locks, none says anything.
    void (async () => navigator.locks.request(`${prefix}${tab} ${task}`, run))().catch(() => {});
    return resolve;
  },
  async ofOthers(): Promise<readonly string[] | undefined> {
    try {
      const { held = [] } = await navigator.locks.query();
      const tasks = held.flatMap(({ name = '' }) =>
        name.startsWith(prefix) ? [name.slice(prefix.length)] : [],
      );
      return tasks.filter((it) => !it.startsWith(tab)).map((it) => it.slice(tab.length + 1));
    } catch {
      return undefined;
    }
  },
};
