/*
 * Carries the selection setting and the tap callback down to nested texts; without a provider,
 * text can't be selected and taps do nothing.
 */
import { createContext } from 'react';

export type OnTapLink = (text: string, target: string, title: string) => void;

interface MarkdownSettings {
  readonly selectable: boolean;
  readonly onTapLink: OnTapLink;
}

export const MarkdownContext = createContext<MarkdownSettings>({ selectable: false, onTapLink: () => {} });
