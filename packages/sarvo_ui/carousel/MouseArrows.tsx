import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { spacing, touchSize } from '../themes/layout.ts';
import { hasMouse } from '../utils/hasMouse';
import { SarvoElevation } from '../widgets/elevation/SarvoElevation.tsx';
import { SarvoIcon } from '../widgets/icons/SarvoIcon.tsx';

interface MouseArrowsProps {
  readonly hasPrevious: boolean;
  readonly hasNext: boolean;
  readonly onTurn: (direction: -1 | 1) => void;
  /** How much of the parent's foot is not turned. */
  readonly footHeight?: number;
}

/**
 * A mouse can't swipe what lies side by side, and has an arrow at each edge that has more. The keyboard and screen
 * readers have ways of their own.
 */
export function MouseArrows({ hasPrevious, hasNext, onTurn, footHeight = 0 }: MouseArrowsProps) {
  const { white, primary, grey5 } = useColorTheme();
  // Whoever clicks once more than there are cards must not open the one below.
  const [clicked, setClicked] = useState<-1 | 1>();
  if (!hasMouse()) return null;
  const arrow = (direction: -1 | 1, hasMore: boolean) => (
    <SarvoElevation style={styles.round}>
      <View
        aria-hidden
        // No button: that would take the focus.
        onClick={() => {
          setClicked(direction);
          if (hasMore) onTurn(direction);
        }}
        onPointerLeave={() => setClicked(undefined)}
        style={[styles.round, styles.arrow, { backgroundColor: white }]}
        testID={direction === 1 ? '__mouseNext__' : '__mousePrevious__'}
      >
        <SarvoIcon
          name={direction === 1 ? 'chevron_forward_outline' : 'chevron_back_outline'}
          color={hasMore ? primary : grey5}
        />
      </View>
    </SarvoElevation>
  );
  return (
    <View style={[styles.edges, { bottom: footHeight }]}>
      {hasPrevious || clicked === -1 ? arrow(-1, hasPrevious) : <View />}
      {(hasNext || clicked === 1) && arrow(1, hasNext)}
    </View>
  );
}

const styles = StyleSheet.create({
  edges: {
    ...StyleSheet.absoluteFill,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.xs,
    pointerEvents: 'box-none',
  },
  round: { borderRadius: touchSize / 2 },
  arrow: {
    width: touchSize,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
    cursor: 'pointer',
    userSelect: 'none',
  },
});
