import { AppState } from 'react-native';

/** Acts as soon as the app is before the customer: now, if it is. Gives what calls it off. */
export function whenInFront(action: () => void): () => void {
  if (AppState.currentState !== 'background') {
    action();
    return () => {};
  }
  const returning = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    returning.remove();
    action();
  });
  return () => returning.remove();
}
