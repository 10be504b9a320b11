import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LiveRegion } from 'sarvo_ui';
import { Reachable } from './Reachable';

interface VeiledProps {
  /** What lies over the content, if anything does. */
  readonly veil: ReactNode;
  /** What the veil tells, in words. */
  readonly text: string;
  /** The veil takes the place of the content. */
  readonly isDense?: boolean;
  readonly children: ReactNode;
}

/** Content that is out of reach, for everybody, as long as something lies over it. It keeps what was typed into it. */
export function Veiled({ veil, text, isDense = false, children }: VeiledProps) {
  const isVeiled = Boolean(veil);
  return (
    <View style={styles.area}>
      {!(isVeiled && isDense) && <Reachable isReachable={!isVeiled}>{children}</Reachable>}
      <LiveRegion
        // A page may open with its veil.
        isNews
        text={isVeiled ? text : undefined}
        style={isVeiled && isDense ? styles.area : styles.over}
      >
        {veil}
      </LiveRegion>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
  over: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});
