// What a large form of the back-end costs, and one change in it.
import { Window } from 'happy-dom';
import { importBundled } from './bundle.ts';

// A browser's globals, as far as drawing needs them.
const window = new Window();
const { document, ShadowRoot, HTMLElement, HTMLIFrameElement } = window;
Object.assign(globalThis, { window, document, ShadowRoot, HTMLElement, HTMLIFrameElement });

const { definition, load, draw, change } =
  await importBundled<typeof import('./form/largeForm.tsx')>('form/largeForm.tsx');

/** The fastest run: whatever else the machine does only adds. */
function fastest(run: (round: number) => void): number {
  let best = Infinity;
  for (let round = 1; round <= 100; round++) {
    const start = performance.now();
    run(round);
    best = Math.min(best, performance.now() - start);
  }
  return best;
}

const [native, own] = [fastest(() => JSON.parse(definition)), fastest(load)];
console.log(
  `form, 1,000 elements with 1,000 expressions: ${(own / native).toFixed(1)} times JSON.parse (${own.toFixed(1)} ms)`,
);

const all = draw(globalThis.document.body);
let drawn = 0;
const time = fastest((round) => {
  drawn = change(round);
});
console.log(
  `form, one change that one other element depends on: draws ${drawn} of ${all} elements (${time.toFixed(2)} ms)`,
);
