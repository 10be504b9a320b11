import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Observable } from 'rxjs';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import { L10nSarvoUi } from '../../l10n/L10nSarvoUi.ts';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { spacing, touchSize } from '../../themes/layout.ts';
import { useTextStyleTheme } from '../../themes/TextStyleTheme.tsx';
import { SarvoPadding } from '../../widgets/padding/SarvoPadding.tsx';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { InputHelpText } from '../decoration/InputHelpText.tsx';
import { EditableText } from '../editing/EditableText.tsx';
import type { FocusNode } from '../editing/FocusNode.ts';
import { onlyDigits } from '../editing/TextEdit.ts';
import { useController, useFocusNode, useText } from '../editing/useEditing.ts';
import { useOwnerUpdate } from '../useOwnerUpdate.ts';
import { useSubscription } from '../useSubscription.ts';
import { CurrencyTextInputFormatter } from './CurrencyTextInputFormatter.ts';
import { amountIn } from './editAmount.ts';
import { useTypedAmount } from './useTypedAmount.ts';
import { wholeAmount } from './wholeAmount.ts';

interface InputCurrencyProps {
  /** The currency's code. */
  readonly currency: string;
  readonly enabled?: boolean;
  readonly initialValue?: number | undefined;
  /** Called with the digits alone, as is `onEditingComplete`; with none as long as there are too many. */
  readonly onChanged: (digits: string) => void;
  readonly onEditingComplete?: ((digits: string) => void) | undefined;
  readonly onFocusChanged?: ((focusNode: FocusNode) => void) | undefined;
  /** Each text takes the place of the field's. */
  readonly valueStream: Observable<string>;
  readonly keyId?: string | undefined;
  /** The most digits that can be typed; 0 sets no limit. */
  readonly maxDigits: number;
  /** The owner is told what is above it, too, and sets that right when the field is left. */
  readonly maxValue?: number | undefined;
  readonly helpText?: string | undefined;
  readonly isError?: boolean;
  /** What a screen reader calls the field. */
  readonly label?: string | undefined;
  readonly testID?: string | undefined;
}

/** A large amount with its currency's symbol beside it. */
export function InputCurrency(props: InputCurrencyProps) {
  const { currency, enabled = true, initialValue, maxValue } = props;
  const colors = useColorTheme();
  const { header5 } = useTextStyleTheme();
  const l10n = useL10n(L10nSarvoUi);
  const helpId = useId();
  const locale = CurrencyFormatter.currencyLocale(currency);
  // Amounts that the screen sets are shown whole: the limit is for typing.
  const show = (text: string) => wholeAmount(onlyDigits(text), locale);
  const controller = useController(
    undefined,
    show(initialValue === undefined ? '' : initialValue.toFixed(0)),
  );
  const focusNode = useFocusNode();
  const maxDigits = props.maxDigits > 0 ? props.maxDigits : undefined;
  const limits = { locale, maxDigits, maxValue };
  const { onRead, isAbove, isTooLong, problem, hint, told } = useTypedAmount(controller, limits);
  const isTooMuch = isAbove(useText(controller));
  const limit = CurrencyFormatter.formatCurrency(maxValue ?? 0, { currency });
  const isError = props.isError || isTooLong || isTooMuch;
  const helpText = problem || props.helpText || (isTooMuch ? l10n.maxAmount(limit) : hint || props.helpText);

  useSubscription(props.valueStream, (text) => {
    // What the customer is typing may be the same amount, written in another way.
    if (amountIn(text) !== amountIn(controller.text)) controller.text = show(text);
  });
  useSubscription(focusNode.changes, () => {
    if (!focusNode.hasFocus) controller.text = show(controller.text);
    props.onFocusChanged?.(focusNode);
  });
  useOwnerUpdate(props, (previous) => {
    if (currency !== previous.currency) controller.text = show(controller.text);
  });

  const symbol = (
    <SarvoPadding value={spacing.xs} right>
      <SarvoText.body1
        testID={`__dynamicCalculationSliderCurrencySymbol_${props.keyId ?? null}__`}
        color={enabled ? colors.textPrimary : colors.textSecondary}
      >
        {CurrencyFormatter.currencySymbol(currency) ?? currency}
      </SarvoText.body1>
    </SarvoPadding>
  );
  return (
    <View testID={props.testID} style={styles.column}>
      <View style={styles.row}>
        {currency === 'inr' && symbol}
        <EditableText
          controller={controller}
          focusNode={focusNode}
          label={props.label ?? l10n.amount}
          enabled={enabled}
          keyboardType="number-pad"
          inputFormatters={[new CurrencyTextInputFormatter({ ...limits, onRead })]}
          isError={isError}
          describedBy={helpText ? helpId : undefined}
          onChanged={(text) => props.onChanged(told(text))}
          onEditingComplete={(text) => props.onEditingComplete?.(told(text))}
          style={[header5, styles.amount]}
        />
        {currency !== 'inr' && symbol}
      </View>
      {helpText !== undefined && <InputHelpText id={helpId} text={helpText} isError={isError} />}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%' },
  row: { width: 190, maxWidth: '100%', flexDirection: 'row', alignItems: 'center', alignSelf: 'center' },
  amount: { textAlign: 'center', minHeight: touchSize },
});
