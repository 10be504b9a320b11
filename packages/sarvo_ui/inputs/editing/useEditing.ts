import { useState } from 'react';
import { useLatest } from 'sarvo_bloc';
import { FocusNode } from './FocusNode.ts';
import { TextEditingController } from './TextEditingController.ts';

/** The owner's controller, or one of the field's own that starts with a text. */
export function useController(given: TextEditingController | undefined, text = ''): TextEditingController {
  const [controller] = useState(() => given ?? new TextEditingController(text));
  return controller;
}

/** The owner's focus node, or one of the field's own. */
export function useFocusNode(given?: FocusNode): FocusNode {
  const [focusNode] = useState(() => given ?? new FocusNode());
  return focusNode;
}

export function useText(controller: TextEditingController): string {
  return useLatest(controller.changes, () => controller.text);
}

export function useHasFocus(focusNode: FocusNode): boolean {
  return useLatest(focusNode.changes, () => focusNode.hasFocus);
}
