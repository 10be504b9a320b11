/*
 * Draws the plans as a radio group in a strip that scrolls sideways, and moves the strip when the
 * selected tile changes its place. The selection belongs to the owner: a tap goes up through
 * `onSelected` and comes back as a new `selected`, and the comparison with the previous props then
 * decides about scrolling.
 */
import { useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useOwnerUpdate } from '../inputs/useOwnerUpdate.ts';
import { spacing } from '../themes/layout.ts';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { InstallmentPlanItem, tileWidth } from './InstallmentPlanItem.tsx';

interface InstallmentPlanProps {
  /** The numbers of instalments on offer. */
  readonly plans: readonly number[];
  /**
   * Until the owner passes a new value here, a tap changes nothing in the strip. A number that
   * isn't among the plans leaves all tiles unselected.
   */
  readonly selected: number;
  readonly onSelected: (plan: number) => void;
  /**
   * When empty, the heading is left out and the group gets no label.
   */
  readonly title: string;
}

/** A strip of tiles to choose the number of instalments. */
export function InstallmentPlan(props: InstallmentPlanProps) {
  const { plans, selected, onSelected, title } = props;
  const strip = useRef<ScrollViewInstance>(null);
  // A ref rather than state, because writing it must not cause another draw.
  const scrollsOnNextUpdate = useRef(false);
  useOwnerUpdate(props, (previous) => {
    const index = plans.indexOf(selected);
    // Compares places, not numbers: if the plans go from 3, 6, 9 to 6, 9 while 6 stays selected,
    // its index falls from 1 to 0 and that counts as a move.
    const hasMoved = index !== previous.plans.indexOf(previous.selected);
    if (hasMoved || scrollsOnNextUpdate.current) {
      // A selection that isn't among the plans has index -1, which would give -56; Math.max holds
      // the strip at its start instead.
      strip.current?.scrollTo({ x: Math.max(0, index * tileWidth), animated: false });
    }
    // The selection may come before the tiles have their places: the update after it scrolls again.
    scrollsOnNextUpdate.current = !hasMoved && !scrollsOnNextUpdate.current;
  });
  return (
    <View style={styles.plan}>
      {title !== '' && (
        <SarvoText.subtitle1 role="heading" aria-level={2} style={styles.title}>
          {title}
        </SarvoText.subtitle1>
      )}
      <ScrollView ref={strip} horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
        <View role="radiogroup" aria-label={title || undefined} style={styles.tiles}>
          {plans.map((plan) => (
            <InstallmentPlanItem
              key={plan}
              value={plan}
              isSelected={plan === selected}
              onTap={onSelected}
              testID={`__installment-${plan}__`}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * The strip is as high as a tile, 64, and flexGrow 0 keeps the scroll view from taking up spare
 * height.
 */
const styles = StyleSheet.create({
  plan: { paddingHorizontal: spacing.m },
  title: { marginBottom: spacing.m },
  strip: { height: 64, flexGrow: 0 },
  tiles: { flexDirection: 'row', gap: spacing.s },
});
