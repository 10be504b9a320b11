/** In milliseconds. Safari counts what a timer does as done by the tap that set it, for a second. */
const lasting = 950;
const step = 50;

let waiting: (() => void)[] = [];
let isFresh = false;
let timer: ReturnType<typeof setTimeout> | undefined;

// Timers alone hand on the tap there: after a request, or whatever else is waited for, Safari no longer knows of it.
globalThis.document?.addEventListener(
  'click',
  () => {
    const end = performance.now() + lasting;
    const goOn = () => {
      isFresh = performance.now() < end;
      const ready = waiting;
      waiting = [];
      for (const resolve of ready) resolve();
      if (isFresh) timer = setTimeout(goOn, step);
    };
    clearTimeout(timer);
    isFresh = true;
    timer = setTimeout(goOn, step);
  },
  { capture: true },
);

/** Waits a moment, after which browsers still take for an answer to the last tap what had to be loaded first. */
export function afterTap(): Promise<void> {
  if (!isFresh) return Promise.resolve();
  return new Promise((resolve) => waiting.push(resolve));
}
