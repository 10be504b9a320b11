/*
 * Lays out a card with a picture at the start and, beside it, a title row with an optional
 * control, a description and a footer. It keeps no state: the wrapping component supplies the
 * control, what it does and the prefix for the test keys.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { radius, SarvoText, spacing, useColorTheme } from 'sarvo_ui';

/**
 * The part that a wrapper's own callers fill in; `AllProps` adds what the wrapper decides.
 */
export interface ControlCardProps {
  readonly title: string;
  readonly description: string;
  /** A picture at the start. */
  readonly leading: ReactNode;
}

interface AllProps extends ControlCardProps {
  /**
   * Only `undefined` leaves the line out; an empty string still puts an empty text there. A
   * wrapper has to pass it, even as `undefined`.
   */
  readonly subtitle: string | undefined;
  readonly isDescriptionBold?: boolean;
  /** Begins the test keys of title, subtitle and description. */
  readonly keyPrefix: string;
  /** It is called by the title. */
  readonly control?: ReactNode;
  /**
   * When it is null or undefined, a spacer closes the card at the bottom instead. A footer of
   * `false` would suppress the spacer as well.
   */
  readonly footer?: ReactNode;
}

/** A white card whose own control shows the choice. */
export function ControlCard(props: AllProps) {
  const { title, subtitle, description, isDescriptionBold, leading, keyPrefix, control, footer } = props;
  const { white, grey7, textSecondary } = useColorTheme();
  // Starts with a capital because JSX takes a lower-case name for a built-in element.
  const Description = isDescriptionBold ? SarvoText.body3 : SarvoText.body2;
  // With a control, the title is hidden from screen readers, which would otherwise read it twice.
  // The control must therefore carry the title as its own label, or the card's title is lost to
  // them.
  return (
    <View style={[styles.card, { backgroundColor: white, borderColor: grey7 }]}>
      <View style={styles.leading}>{leading}</View>
      <View style={styles.texts}>
        <View style={[styles.head, control === undefined && styles.withoutControl]}>
          <View style={styles.titles}>
            <SarvoText.subtitle2
              aria-hidden={control !== undefined}
              style={styles.title}
              testID={`${keyPrefix}Title__`}
            >
              {title}
            </SarvoText.subtitle2>
            {subtitle !== undefined && (
              <SarvoText.body2 testID={`${keyPrefix}Subtitle__`}>{subtitle}</SarvoText.body2>
            )}
          </View>
          {control}
        </View>
        <Description color={textSecondary} style={styles.description} testID={`${keyPrefix}Description__`}>
          {description}
        </Description>
        {footer ?? <View style={styles.end} />}
      </View>
    </View>
  );
}

/**
 * `head` stretches because `texts` aligns its children to the start; without that the row would be
 * only as wide as its content and the control would not reach the far edge. Without a control the
 * row gets the same 12 at the right as the description.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'flex-start', borderWidth: 1, borderRadius: radius.m },
  leading: { padding: spacing.m },
  texts: { flex: 1, alignItems: 'flex-start' },
  head: { flexDirection: 'row', alignSelf: 'stretch', alignItems: 'flex-start' },
  withoutControl: { paddingRight: 12 },
  titles: { flex: 1 },
  title: { paddingTop: spacing.m, paddingBottom: spacing.xs },
  description: { paddingTop: spacing.s, paddingRight: 12 },
  end: { height: spacing.m },
});
