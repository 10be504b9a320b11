/*
 * Draws the steps of a delivery as a vertical timeline, in the order given. Each Step sees the one
 * above it, which lets it continue that step's line in the same colour and tells it whether it
 * stands first. Whether a step is unfolded is its own state, so several can be open at once.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { formatDate, mediumDate } from 'sarvo_shared_core';
import { radius, SarvoIcon, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import type { DeliveryStep } from '../../domain/CardDelivery.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { deliveryPages } from './deliveryPages.ts';

interface DeliveryStepsProps {
  readonly steps: readonly DeliveryStep[];
  readonly onTap: () => void;
}

/**
 * A step without a known status isn't good: it gets the error colour and a cross, and its title
 * stays empty.
 */
const isGood = ({ status }: DeliveryStep) => status !== undefined && deliveryPages[status].isGood;

/** What has happened to a card on its way, joined by a line. */
export function DeliverySteps({ steps, onTap }: DeliveryStepsProps) {
  return (
    <View style={styles.list}>
      {steps.map((step, index) => (
        <Step
          key={index}
          step={step}
          before={steps[index - 1]}
          isLast={index === steps.length - 1}
          onTap={onTap}
        />
      ))}
    </View>
  );
}

interface StepProps extends Pick<DeliveryStepsProps, 'onTap'> {
  readonly step: DeliveryStep;
  /** The one above it. */
  readonly before: DeliveryStep | undefined;
  readonly isLast: boolean;
}

/**
 * The first step, having none before it, is set in stronger type and coloured by its outcome;
 * those below are in secondary grey.
 */
function Step({ step, before, isLast, onTap }: StepProps) {
  const { status, at, location, note } = step;
  const l10n = useL10n(L10nTiroCards);
  const { success, error, textSuccess, textError, textSecondary, white } = useColorTheme();
  const [isOpen, setIsOpen] = useState(false);
  // Both texts are needed. With a location but no note the step can't be pressed, shows no chevron
  // and isn't announced as a button.
  const hasMore = location !== '' && note !== '';
  // Colours a step's mark and the line below it. The next step uses it with before for the short
  // piece above its own mark, so the line changes colour only at a mark.
  const lineOf = (it: DeliveryStep) => ({ backgroundColor: isGood(it) ? success : error });
  const title = status && l10n[deliveryPages[status].step];
  const more = (text: string) => (
    <SarvoText.body2 color={textSecondary} style={styles.more}>
      {text}
    </SarvoText.body2>
  );
  return (
    <Pressable
      role={hasMore ? 'button' : undefined}
      aria-expanded={hasMore ? isOpen : undefined}
      disabled={!hasMore}
      onPress={() => {
        // Runs on closing as well as on opening, so the caller hears of both.
        onTap();
        setIsOpen(!isOpen);
      }}
      style={styles.step}
    >
      <View style={styles.time}>
        <SarvoText.caption2 color={textSecondary}>{at && mediumDate(at)}</SarvoText.caption2>
        <SarvoText.caption2 color={textSecondary}>{at && formatDate(at, 'HH:mm')}</SarvoText.caption2>
      </View>
      <View style={styles.way}>
        <View style={[styles.lineAbove, before && lineOf(before)]} />
        <View style={[styles.mark, lineOf(step)]}>
          <SarvoIcon name={isGood(step) ? 'checkmark_outline' : 'close_outline'} size={10} color={white} />
        </View>
        {!isLast && <View style={[styles.line, lineOf(step)]} />}
      </View>
      <View style={styles.texts}>
        {before ? (
          <SarvoText.body2 color={textSecondary}>{title}</SarvoText.body2>
        ) : (
          <SarvoText.subtitle2 color={isGood(step) ? textSuccess : textError}>{title}</SarvoText.subtitle2>
        )}
        {isOpen && more(l10n.tiroCardsDeliveryLocation(location))}
        {isOpen && more(l10n.tiroCardsDeliveryNote(note))}
      </View>
      {hasMore && <SarvoIcon name={isOpen ? 'chevron_up_outline' : 'chevron_down_outline'} size={20} />}
    </Pressable>
  );
}

/**
 * The column is as wide as the mark, which keeps the line centred under it. In a step of the least
 * height, 48, the piece above takes 3 and the mark 14, which leaves 31 for the line down to the
 * next step.
 */
const markSize = 14;

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  step: { flexDirection: 'row', gap: spacing.m, minHeight: 48 },
  time: { width: 72, alignItems: 'flex-end' },
  way: { width: markSize, alignItems: 'center' },
  lineAbove: { width: 1, height: 3 },
  mark: {
    width: markSize,
    height: markSize,
    borderRadius: radius.m,
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: { width: 1, flex: 1 },
  texts: { flex: 1, paddingBottom: spacing.m },
  more: { marginTop: spacing.xs },
});
