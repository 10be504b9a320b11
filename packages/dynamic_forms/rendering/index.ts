export { type ElementProps, type FormElementRenderer, renderer } from './FormElementRenderer.ts';
export { FormElementView, MissingRendererException } from './FormElementView.tsx';
export { FormRenderer } from './FormRenderer.tsx';
export { useElementChanges } from './useElementChanges.ts';
