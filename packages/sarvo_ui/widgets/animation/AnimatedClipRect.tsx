import { type ReactNode, useEffect, useState } from 'react';
import { Easing } from 'react-native';
import { Unrolled } from './Unrolled.tsx';
import { useFollowing } from './useFollowing.ts';

interface AnimatedClipRectProps {
  readonly open: boolean;
  /** Whether it is there from the start, without unrolling. */
  readonly initiallyOpen?: boolean;
  readonly duration?: number;
  readonly children: ReactNode;
}

/** Unrolls its child from the top and rolls it up again. */
export function AnimatedClipRect({
  open,
  initiallyOpen = false,
  duration = 500,
  children,
}: AnimatedClipRectProps) {
  const fraction = useFollowing(open ? 1 : 0, {
    from: initiallyOpen ? 1 : 0,
    duration,
    easing: Easing.linear,
    isSize: true,
  });
  const [isClosed, setIsClosed] = useState(!initiallyOpen);
  useEffect(() => {
    const listener = fraction.addListener(({ value }) => setIsClosed(value === 0));
    return () => fraction.removeListener(listener);
  }, [fraction]);
  return (
    <Unrolled fraction={fraction} isGone={isClosed && !open}>
      {children}
    </Unrolled>
  );
}
