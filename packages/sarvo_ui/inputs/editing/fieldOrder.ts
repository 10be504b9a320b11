import type { TextInputInstance, ViewInstance } from 'react-native';
import type { FocusNode } from './FocusNode.ts';

interface PlacedField {
  readonly field: TextInputInstance;
  readonly focusNode: FocusNode;
  readonly takesText: boolean;
}

const fields = new Set<PlacedField>();
const follows = 4; // DOCUMENT_POSITION_FOLLOWING

const isBehind = (from: ViewInstance, to: ViewInstance) => (from.compareDocumentPosition(to) & follows) !== 0;

/** Sorts from the top of the screen down. */
export const byPlace = (a: ViewInstance, b: ViewInstance): number => (isBehind(a, b) ? -1 : 1);

/** Lets the return key of other fields reach this one. */
export function placeField(placed: PlacedField): () => void {
  fields.add(placed);
  return () => fields.delete(placed);
}

/** The field after this one. None when that is not typed into: a picker must not open by itself. */
export function nextField(field: TextInputInstance): FocusNode | undefined {
  const [next] = [...fields]
    .filter((other) => isBehind(field, other.field))
    .sort((a, b) => byPlace(a.field, b.field));
  return next?.takesText ? next.focusNode : undefined;
}
