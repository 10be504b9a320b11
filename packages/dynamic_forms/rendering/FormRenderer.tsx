import { type ReactNode, useLayoutEffect, useMemo, useRef } from 'react';
import type { FormEventDispatcher } from '../building/FormElementEvent.ts';
import type { FormElement } from '../model/FormElement.ts';
import type { FormElementRenderer } from './FormElementRenderer.ts';
import { FormElementView, type FormRenderService, FormRenderServiceContext } from './FormElementView.tsx';

interface FormRendererProps {
  readonly form: FormElement;
  /** Of two for one type, the later one draws. A new list draws the whole form again. */
  readonly renderers: readonly FormElementRenderer[];
  readonly dispatch: FormEventDispatcher;
  /** Stands in for an element that can't be drawn; the rest of the form goes on. */
  readonly fallback: FormRenderService['fallback'];
}

/** Draws a form with everything in it. */
export function FormRenderer({ form, renderers, ...callbacks }: FormRendererProps): ReactNode {
  const latest = useRef(callbacks);
  useLayoutEffect(() => {
    latest.current = callbacks;
  });
  const service = useMemo<FormRenderService>(
    () => ({
      views: new Map(renderers.map(({ Type, View }) => [Type, View])),
      dispatch: (event) => latest.current.dispatch(event),
      fallback: (failure) => latest.current.fallback(failure),
    }),
    [renderers],
  );
  return (
    <FormRenderServiceContext value={service}>
      <FormElementView element={form} isPage />
    </FormRenderServiceContext>
  );
}
