import type { ViewInstance } from 'react-native';

export function scrollIntoView(view: ViewInstance): void {
  const element = view as unknown as HTMLElement;
  element.scrollIntoView({ behavior: 'smooth', block: 'center' });
}
