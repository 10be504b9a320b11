import type { CSSProperties, ReactNode } from 'react';

interface ShimmerMaskProps {
  readonly isActive: boolean;
  readonly children: ReactNode;
}

/** Its child as a grey shape that a lighter band sweeps over, out of reach for keyboard and screen reader. */
export function ShimmerMask({ isActive, children }: ShimmerMaskProps) {
  return (
    <div inert={isActive} style={isActive ? { ...column, ...shimmer } : column}>
      <style href="sarvo-shimmer" precedence="default">
        {'@keyframes sarvo-shimmer { from { mask-position: 100% 0 } to { mask-position: 0 0 } }'}
      </style>
      {children}
    </div>
  );
}

const column: CSSProperties = { display: 'flex', flexDirection: 'column' };

// Black this thin reads as the two greys of the shimmer on white, and as a shade of any other ground.
const base = 'rgb(0 0 0 / 0.18)';
const highlight = 'rgb(0 0 0 / 0.07)';
const shimmer: CSSProperties = {
  filter: 'brightness(0)',
  maskImage: `linear-gradient(100deg, ${base} 35%, ${highlight} 50%, ${base} 65%)`,
  maskSize: '300% 100%',
  animation: 'sarvo-shimmer 1500ms linear infinite',
};
