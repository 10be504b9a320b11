import { useSyncExternalStore } from 'react';
import { Messages } from './Messages.ts';

/** By accessor, what was handed out last, and which version of the texts it reads. */
const handedOut = new WeakMap<object, { readonly version: number; readonly texts: object }>();

/** A package's texts. When they read differently, the component draws again, and gets another object to read them from. */
export function useL10n<M extends object>(texts: M): M {
  const version = useSyncExternalStore(Messages.subscribe, () => Messages.version);
  return atVersion(texts, version);
}

function atVersion<M extends object>(texts: M, version: number): M {
  const last = handedOut.get(texts);
  if (last?.version === version) return last.texts as M;
  const next = Object.create(texts) as M;
  handedOut.set(texts, { version, texts: next });
  return next;
}
