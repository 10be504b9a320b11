import type { CSSProperties } from 'react';

/** What screen readers call the buttons: a phone's web view has no texts of its own. */
export interface ZoomNames {
  readonly larger: string;
  readonly smaller: string;
}

interface ZoomButtonsProps {
  readonly names: ZoomNames;
  readonly isSmallest: boolean;
  readonly isLargest: boolean;
  readonly onTurn: (direction: 1 | -1) => void;
}

/** For those who have no two fingers to spread, or no touch screen. */
export function ZoomButtons({ names, isSmallest, isLargest, onTurn }: ZoomButtonsProps) {
  const button = (name: string, sign: string, direction: 1 | -1, isEnd: boolean) => (
    <button
      type="button"
      aria-label={name}
      title={name}
      // At its end a button keeps the focus, which a disabled one would lose.
      aria-disabled={isEnd}
      onClick={() => onTurn(direction)}
      style={{ ...style, color: isEnd ? '#B3B3B3' : '#383838' }}
    >
      {sign}
    </button>
  );
  return (
    <div style={place}>
      {button(names.smaller, '−', -1, isSmallest)}
      {button(names.larger, '+', 1, isLargest)}
    </div>
  );
}

const place: CSSProperties = { position: 'absolute', left: 8, bottom: 8, display: 'flex', gap: 8 };
const style: CSSProperties = {
  width: 44,
  height: 44,
  border: '1px solid #949494',
  borderRadius: 22,
  background: '#FFFFFF',
  font: '24px sans-serif',
  cursor: 'pointer',
};
