import type { TextInputInstance } from 'react-native';
import type { FocusNode } from './FocusNode.ts';

interface PlacedField {
  readonly field: TextInputInstance;
  readonly focusNode: FocusNode;
  readonly takesText: boolean;
}

const fields = new Set<PlacedField>();
const follows = 4; // DOCUMENT_POSITION_FOLLOWING

/** Lets the return key of other fields reach this one. */
export function placeField(placed: PlacedField): () => void {
  fields.add(placed);
  return () => fields.delete(placed);
}

/** The field after this one. None when that is not typed into: a picker must not open by itself. */
export function nextField(field: TextInputInstance): FocusNode | undefined {
  const isBehind = (from: TextInputInstance, to: TextInputInstance) =>
    (from.compareDocumentPosition(to) & follows) !== 0;
  const [next] = [...fields]
    .filter((other) => isBehind(field, other.field))
    .sort((a, b) => (isBehind(a.field, b.field) ? -1 : 1));
  return next?.takesText ? next.focusNode : undefined;
}
