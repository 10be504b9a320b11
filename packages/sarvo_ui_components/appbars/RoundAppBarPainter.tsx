import { Path, Svg } from 'react-native-svg';
import type { Color } from 'sarvo_ui';

interface RoundAppBarPainterProps {
  /** Depth of the band at its ends. */
  readonly height: number;
  /** How far the curve is drawn down; the band's middle goes half as far. */
  readonly curveDepth: number;
  readonly color: Color;
}

/** A coloured band over the full width that bulges downwards. */
export function RoundAppBarPainter({ height, curveDepth, color }: RoundAppBarPainterProps) {
  const depth = height + curveDepth / 2;
  return (
    <Svg width="100%" height={depth} viewBox={`0 0 100 ${depth}`} preserveAspectRatio="none" aria-hidden>
      <Path d={`M0 0H100V${height}Q50 ${height + curveDepth} 0 ${height}Z`} fill={color} />
    </Svg>
  );
}
