import { createContext, useContext, useEffect, useEffectEvent, useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { byPlace } from '../editing/fieldOrder.ts';
import { scrollIntoView } from '../scrollIntoView';

interface ErrorPlace {
  readonly view: ViewInstance;
  readonly show: () => void;
}

/** Leads the customer to what is wrong on a page. */
export class ErrorGuide {
  readonly #places = new Set<ErrorPlace>();

  add(place: ErrorPlace): () => void {
    this.#places.add(place);
    return () => this.#places.delete(place);
  }

  /** Brings the topmost error into view and gives it the focus, once all of them are drawn. */
  showFirst(): void {
    setTimeout(() => {
      const [first] = [...this.#places].sort((a, b) => byPlace(a.view, b.view));
      first?.show();
    });
  }
}

/** Nothing where errors are in view anyway. */
export const ErrorGuideContext = createContext<ErrorGuide | undefined>(undefined);

/** For the view that says what is wrong. `onShow`: selects what it belongs to, if that is not the view itself. */
export function useErrorPlace(isError: boolean, onShow?: () => void) {
  const guide = useContext(ErrorGuideContext);
  const ref = useRef<ViewInstance>(null);
  const show = useEffectEvent(() => (onShow ? onShow() : selectView(ref.current)));
  useEffect(() => {
    const view = ref.current;
    return isError && view ? guide?.add({ view, show: () => show() }) : undefined;
  }, [guide, isError]);
  return { ref, tabIndex: isError ? (-1 as const) : undefined };
}

/** Gives it the focus and brings it into view. */
export function selectView(view: ViewInstance | null): void {
  if (!view) return;
  view.focus();
  scrollIntoView(view);
}
