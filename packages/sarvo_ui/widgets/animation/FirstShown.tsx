import { type ReactNode, useEffect, useEffectEvent } from 'react';

interface FirstShownProps {
  readonly onShown: () => void;
  readonly children: ReactNode;
}

/** Tells once that its child is on the screen. */
export function FirstShown({ onShown, children }: FirstShownProps) {
  const tell = useEffectEvent(onShown);
  useEffect(() => tell(), []);
  return children;
}
