/*
 * Deletes newer built-ins before the scripts of a page run, so that a call to one of them fails in
 * a journey as it would in an older browser. `makeOlder` fits the `prepare` option of `openApp`,
 * which runs before the first page opens; a page that is already loaded would keep everything.
 */
import type { BrowserContext } from 'playwright-core';

/** Pages get a browser without all that Chrome 110, Firefox 115 or Safari 16.4 lacks and the app might call. */
export const makeOlder = ({ context }: { readonly context: BrowserContext }): Promise<unknown> =>
  context.addInitScript(takeAway);

/**
 * Playwright sends the source of this function to the page, so it can't use anything declared
 * outside its body.
 */
function takeAway(): void {
  // Names are separated by single spaces. The prototype that iterators share is reached through an
  // array's iterator, which works without a global `Iterator`.
  const newer: readonly (readonly [owner: object, names: string])[] = [
    [Array, 'fromAsync'],
    [ArrayBuffer.prototype, 'detached maxByteLength resizable resize transfer transferToFixedLength'],
    [DataView.prototype, 'getFloat16 setFloat16'],
    [Error, 'isError'],
    [Intl, 'DurationFormat Segmenter'],
    [JSON, 'isRawJSON rawJSON'],
    [Map, 'groupBy'],
    [Map.prototype, 'getOrInsert getOrInsertComputed'],
    [Math, 'f16round sumPrecise'],
    [Object, 'groupBy'],
    [Promise, 'try withResolvers'],
    [RegExp, 'escape'],
    [
      Set.prototype,
      'difference intersection isDisjointFrom isSubsetOf isSupersetOf symmetricDifference union',
    ],
    [String.prototype, 'isWellFormed toWellFormed'],
    [Symbol, 'asyncDispose dispose'],
    [Uint8Array, 'fromBase64 fromHex'],
    [Uint8Array.prototype, 'setFromBase64 setFromHex toBase64 toHex'],
    [WeakMap.prototype, 'getOrInsert getOrInsertComputed'],
    [
      Object.getPrototypeOf(Object.getPrototypeOf([].values())),
      'concat drop every filter find flatMap forEach includes join map reduce some take toArray',
    ],
    [AbortSignal, 'any'],
    [Element.prototype, 'checkVisibility'],
    [Navigator.prototype, 'userActivation'],
    // `URL.parse` too, but Playwright calls it in the page.
    [URL, 'canParse'],
    [globalThis, 'Temporal Iterator Float16Array DisposableStack AsyncDisposableStack SuppressedError'],
  ];
  // Doesn't throw where a property is missing or can't be deleted.
  for (const [owner, names] of newer)
    for (const name of names.split(' ')) Reflect.deleteProperty(owner, name);
}
