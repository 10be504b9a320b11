import type { ReactNode } from 'react';

interface SpinProps {
  readonly period: number;
  readonly children: ReactNode;
}

/** The browser turns it by itself, without work on each frame. */
export function Spin({ period, children }: SpinProps) {
  return (
    <div style={{ display: 'flex', animation: `sarvo-spin ${period}ms linear infinite` }}>
      <style href="sarvo-spin" precedence="default">
        {'@keyframes sarvo-spin { to { transform: rotate(360deg) } }'}
      </style>
      {children}
    </div>
  );
}
