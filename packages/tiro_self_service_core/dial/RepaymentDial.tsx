import type { Decimal } from 'decimal.js';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, Vibration, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { ArcText, argb, Dial, dialSize, SarvoText } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { amountAtAngle, angleOfAmount, type DialScale, nextAmount } from './dialScale.ts';

/** How good it is to pay so much: less than the minimum, that, more than last month, or all that is due. */
export type PaymentLevel = 'tooLittle' | 'minimum' | 'more' | 'full';

interface RepaymentDialProps {
  readonly scale: DialScale;
  readonly amount: Decimal;
  readonly currency: string;
  readonly level?: PaymentLevel;
  readonly onChanged: (amount: Decimal) => void;
  /** What the customer owes, above the amount. */
  readonly debt: Caption;
  /** Below the amount. */
  readonly note?: Caption | undefined;
  /** The amount itself. */
  readonly children: ReactNode;
}

interface Caption {
  readonly title: string;
  readonly text: string;
}

/** The customer turns it to the amount that they want to repay. */
export function RepaymentDial(props: RepaymentDialProps) {
  const { scale, amount, currency, level = 'full', onChanged, debt, note } = props;
  const l10n = useL10n(L10nTiroSelfService);
  const { stops = [], minimum } = scale;
  useTick(stops.find((stop) => stop.eq(amount))?.toString());
  const hasMinimum = minimum?.greaterThan(0) && minimum.lessThan(scale.max);
  return (
    <Dial
      angle={angleOfAmount(scale, amount)}
      // The end of the scale speaks for itself.
      marks={stops.filter((stop) => !stop.eq(scale.max)).map((stop) => angleOfAmount(scale, stop))}
      {...looks[level]}
      label={l10n.chooseAmount}
      valueText={CurrencyFormatter.formatExactly(amount, currency)}
      onTurned={(angle) => onChanged(amountAtAngle(scale, angle))}
      onStep={(direction) => onChanged(nextAmount(scale, amount, direction))}
      testID="__repaymentDial__"
    >
      <ArcText text={debt.title} radius={75} size={dialSize} />
      {hasMinimum && <ArcText text={l10n.minPayment} radius={131} angle={90} size={dialSize} />}
      <View style={styles.debt}>
        <SarvoText.body3 aria-label={`${debt.title}: ${debt.text}`}>{debt.text}</SarvoText.body3>
      </View>
      <View style={styles.amount}>{props.children}</View>
      {note && (
        <>
          <ArcText text={note.title} radius={85} angle={180} isCounterClockwise size={dialSize} />
          <View style={styles.note}>
            <SarvoText.body3 aria-label={`${note.title}: ${note.text}`}>{note.text}</SarvoText.body3>
          </View>
        </>
      )}
    </Dial>
  );
}

/** A finger feels each amount that the knob snaps to. */
function useTick(stop: string | undefined): void {
  const last = useRef(stop);
  useEffect(() => {
    if (stop !== undefined && stop !== last.current) {
      Vibration.vibrate(tickTime);
      // Some phones know no length and would go on.
      setTimeout(() => Vibration.cancel(), tickTime);
    }
    last.current = stop;
  }, [stop]);
}

const tickTime = 30;

const looks = {
  tooLittle: { knobColor: argb(0xffe11931), lineColors: [argb(0xff9e071f), argb(0xfffd444e)] },
  minimum: { knobColor: argb(0xffff6a04), lineColors: [argb(0xffff460c), argb(0xffff7a00)] },
  more: { knobColor: argb(0xffffdc50), lineColors: [argb(0xffff9b00), argb(0xffffdc50)] },
  full: { knobColor: argb(0xff35b520), lineColors: [argb(0xff06653d), argb(0xff0f997d)] },
} as const;

const styles = StyleSheet.create({
  debt: { position: 'absolute', top: 62, left: 64, right: 64, alignItems: 'center' },
  amount: {
    ...StyleSheet.absoluteFill,
    left: 48,
    right: 48,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  note: { position: 'absolute', bottom: 62, left: 64, right: 64, alignItems: 'center' },
});
