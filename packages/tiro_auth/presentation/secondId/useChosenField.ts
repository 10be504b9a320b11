import { useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { scrollIntoView } from 'sarvo_ui';

/** For the field of what the customer has just chosen: in small windows it lies below the pictures of the choice. */
export function useChosenField() {
  const field = useRef<ViewInstance>(null);
  // Once it is drawn.
  const showField = () => void setTimeout(() => field.current && scrollIntoView(field.current, 'nearest'));
  return { field, showField };
}
