import {
  type ComponentProps,
  createContext,
  type Dispatch,
  memo,
  type ReactNode,
  type SetStateAction,
  useContext,
  useEffect,
  useLayoutEffect,
  useState,
} from 'react';
import { ErrorBoundary } from 'sarvo_core';
import type { FormEventDispatcher } from '../building/FormElementEvent.ts';
import type { FormElement } from '../model/FormElement.ts';
import type { FormElementRenderer } from './FormElementRenderer.ts';
import { useElementChanges } from './useElementChanges.ts';

class MissingRendererException extends Error {
  override readonly name = 'MissingRendererException';

  constructor(element: FormElement) {
    super(
      `No renderer found.\nProvided renderer type: ${element.typeName}\nProvided element: ${element.id}\n`,
    );
  }
}

interface FormElementViewProps {
  readonly element: FormElement;
  /** For the page that the customer is on: without it they would have nothing, so it is drawn also where it is hidden. */
  readonly isPage?: boolean;
}

type Failure = Parameters<ComponentProps<typeof ErrorBoundary>['fallback']>[0];

export interface FormRenderService {
  readonly views: ReadonlyMap<unknown, FormElementRenderer['View']>;
  readonly dispatch: FormEventDispatcher;
  readonly fallback: (failure: Failure & FormElementViewProps) => ReactNode;
}

export const FormRenderServiceContext = createContext<FormRenderService | null>(null);

/** Hears how many elements beneath can't be drawn at the moment. */
export const FailedElementsContext = createContext<Dispatch<SetStateAction<number>>>(() => {});

function useFormRenderService(): FormRenderService {
  const service = useContext(FormRenderServiceContext);
  if (service === null) throw new Error('There is no FormRenderer above this element');
  return service;
}

/** One element, if it is visible, drawn by the renderer of its type. What changes in it draws nothing around it. */
export const FormElementView = memo(function FormElementView(props: FormElementViewProps) {
  return (
    <ErrorBoundary fallback={(failure) => <FailedElement element={props.element} {...failure} />}>
      <DrawnElement {...props} />
    </ErrorBoundary>
  );
});

/** Until the element is another one, or has changed. */
function FailedElement({ element, ...failure }: FormElementViewProps & Failure) {
  const { fallback } = useFormRenderService();
  const count = useContext(FailedElementsContext);
  useLayoutEffect(() => {
    count((failed) => failed + 1);
    return () => count((failed) => failed - 1);
  }, [count]);
  const { retry } = failure;
  useElementChanges(element);
  const [failed] = useState({ element, revision: element.revision });
  const isOther = element !== failed.element || element.revision !== failed.revision;
  useEffect(() => {
    if (isOther) retry();
  }, [isOther, retry]);
  return fallback({ ...failure, element });
}

function DrawnElement({ element, isPage }: FormElementViewProps) {
  const { views, dispatch } = useFormRenderService();
  useElementChanges(element);
  if (!isPage && !element.isVisible) return null;
  const View = views.get(element.constructor);
  if (View === undefined) throw new MissingRendererException(element);
  // A view keeps its state as long as it stands for the same element, also in the next version of the form.
  return <View key={element.id} element={element as never} dispatch={dispatch} />;
}
