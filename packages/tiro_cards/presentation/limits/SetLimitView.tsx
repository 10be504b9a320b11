/*
 * Draws the form in which a customer changes one limit: today's value, a field for the new one,
 * the days it holds for and a save button. The typed value and the end date are not kept here;
 * they come in as props, and typing or picking only calls back, so the parent has to pass each
 * change down again. The type of the limit picks the wording from two tables and decides whether
 * an amount or a number of uses is asked for.
 */
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter, mediumDate } from 'sarvo_shared_core';
import {
  ExtendedInfoListItem,
  FooterButton,
  InputTextCurrency,
  ListDivider,
  MainHeading,
  SectionDivider,
  SectionHeading,
} from 'sarvo_ui';
import { InputDate, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { Temporal } from 'temporal-polyfill';
import { latestEnd, type SettableLimit, type SpendingLimit } from '../../domain/SpendingLimit.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { drawn } from '../pictures.ts';
import { CardUsageInputText } from './CardUsageInputText.tsx';
import { limitSettings } from './limitSettings.ts';
import { isAmount, limitTexts, perDay, todayLabel } from './limitTexts.ts';

interface SetLimitViewProps {
  readonly limit: SpendingLimit<SettableLimit>;
  /**
   * While this is undefined, the info beside today's value has no text, because the explanation is
   * built from the formatted total.
   */
  readonly total: number | undefined;
  /** Nothing as long as the customer has typed none. */
  readonly value: number | undefined;
  readonly startsOn: Temporal.PlainDate;
  /**
   * Saving stays off until there is an end date, even if the new value is fine.
   */
  readonly endsOn: Temporal.PlainDate | undefined;
  readonly isLoading: boolean;
  /**
   * The field hands over text while value is a number, so the parent does the parsing.
   */
  readonly onValueChanged: (digits: string) => void;
  readonly onEndChanged: (endsOn: Temporal.PlainDate) => void;
  readonly onSave: () => void;
}

export function SetLimitView(props: SetLimitViewProps) {
  const { limit, total, value, startsOn, endsOn, isLoading, onValueChanged, onEndChanged, onSave } = props;
  const l10n = useL10n(L10nTiroCards);
  const { picture, title, text } = limitTexts[limit.type];
  const { appBarTitle, heading, change, explain } = limitSettings[limit.type];
  // The highest value itself may be set: with a highest of 5, 5 passes and 6 is too high. An
  // untouched field has no value and so shows no error, though it can't be saved either.
  const isTooHigh = value !== undefined && value > limit.highest;
  // Both kinds of field share the error state, the callback and the key. Only their help differs:
  // the amount field names the highest amount at all times, the usage field names its maximum only
  // once it is exceeded.
  const field = { isError: isTooHigh, onChanged: onValueChanged, inputKey: '__limitField__' };
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n[appBarTitle]} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <MainHeading title={l10n[heading]} subtitle={l10n[text]} image={drawn(picture, 96)} />
              <ExtendedInfoListItem
                title={l10n[todayLabel(limit.type)]}
                value={perDay(limit.type, limit.value)}
                infoTitle={l10n[title]}
                infoText={total === undefined ? undefined : explain(CurrencyFormatter.formatCurrency(total))}
              />
              <SectionDivider />
              <SectionHeading title={l10n[change]} />
              {isAmount(limit.type) ? (
                <InputTextCurrency
                  {...field}
                  currency={CurrencyFormatter.baseCurrency.code}
                  label={l10n.tiroCardsNewAmountLimit}
                  helpText={l10n.tiroCardsNewAmountLimitDesc(CurrencyFormatter.formatCurrency(limit.highest))}
                />
              ) : (
                <CardUsageInputText
                  {...field}
                  label={l10n.tiroCardsNewUsageLimit}
                  helpText={isTooHigh ? l10n.tiroCardsNewUsageLimitCannotExceed(limit.highest) : ''}
                />
              )}
              <ListDivider />
              <SectionHeading title={l10n.tiroCardsWhenToNewLimit} />
              <ExtendedInfoListItem
                title={l10n.tiroCardsCardLimitStartDate}
                value={mediumDate(startsOn)}
                infoTitle={l10n.tiroCardsCardLimitStartDate}
                infoText={l10n.tiroCardsCardSpedingLimitStartDateBottomSheet}
              />
              <InputDate
                label={l10n.tiroCardsLimitEndDate}
                firstDate={startsOn}
                lastDate={latestEnd(startsOn)}
                selectedDate={endsOn}
                onChanged={onEndChanged}
                testID="__limitEndField__"
              />
            </>
          }
          footer={
            <FooterButton
              text={l10n.tiroCardsCardLimitSaveChange}
              onPressed={value === undefined || isTooHigh || !endsOn ? undefined : onSave}
              isLoading={isLoading}
              testID="__saveLimitButton__"
            />
          }
        />
      }
    />
  );
}
