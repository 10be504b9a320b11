export { type ElementProps, type FormElementRenderer, renderer } from './FormElementRenderer.ts';
export { FailedElementsContext, FormElementView } from './FormElementView.tsx';
export { FormRenderer } from './FormRenderer.tsx';
export { standardRenderers } from './standardRenderers.tsx';
export { useElementChanges } from './useElementChanges.ts';
