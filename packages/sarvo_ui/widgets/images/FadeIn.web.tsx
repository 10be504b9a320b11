import type { CSSProperties, ReactNode } from 'react';

interface FadeInProps {
  readonly isShown: boolean;
  readonly children: ReactNode;
}

/** Fills the space of its parent, invisible until it is to be seen. The browser fades by itself, React draws once. */
export function FadeIn({ isShown, children }: FadeInProps) {
  return <div style={{ ...fill, opacity: isShown ? 1 : 0 }}>{children}</div>;
}

const fill: CSSProperties = { position: 'absolute', inset: 0, display: 'flex', transition: 'opacity 300ms' };
