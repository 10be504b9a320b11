/*
 * Lays out the inputs for a card's number, dates and name, with the error text of each. The card
 * belongs to the caller: an input starts from the card's value and reports a change as an object
 * with that one field. Which fields are wrong is decided outside and only looked up here by field
 * name.
 */
import { useL10n } from 'sarvo_l10n';
import { digitFormatter, InputText, straightApostrophes } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { InputDate } from 'sarvo_ui_components';
import type { IdCardFormModel } from 'tiro_domain';
import type { CardProblems } from '../../domain/details/cardProblems.ts';
import { type CardWindows, inYears } from '../../domain/details/dates.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';

export interface PersonFieldsProps {
  readonly card: IdCardFormModel;
  readonly problems: CardProblems;
  readonly dates: CardWindows;
  /**
   * Locks the name input, so a name that is already known can't be typed over.
   */
  readonly hasKnownName: boolean;
  readonly hasExpiryDate: boolean;
  /**
   * Gets the changed field alone, so the caller has to merge it into the card and not replace the
   * card with it.
   */
  readonly onChanged: (changes: Partial<IdCardFormModel>) => void;
}

/** What a card says of its holder, without the address. */
export function PersonFields({
  card,
  problems,
  dates,
  hasKnownName,
  hasExpiryDate,
  onChanged,
}: PersonFieldsProps) {
  const l10n = useL10n(L10nTiroInnovatrics);
  const { inputIsInvalid } = useL10n(L10nSarvoUi);
  // The text is used only if the field has a problem, and an empty or undefined text falls back to
  // the one for a mandatory field. An idNumber of '' with a problem makes the argument '', so
  // errorMandatory is shown; '12' with a problem shows the text for an invalid number.
  const problemOf = (field: 'idNumber' | 'fullName' | keyof typeof dates, text?: string) => {
    const isError = problems.has(field);
    return { isError, helpText: isError ? text || l10n.errorMandatory : '' };
  };
  // The window and the problem are spread first, so the props written out below them win. The
  // expiry date doesn't go through here, because its first date is moved back 200 years from its
  // last one and its error tells an expired date from an absent one.
  const date = (field: keyof typeof dates, label: string, testID: string) => (
    <InputDate
      {...dates[field]}
      {...problemOf(field)}
      label={label}
      selectedDate={card[field]}
      isBirthday={field === 'dateOfBirth'}
      onChanged={(day) => onChanged({ [field]: day })}
      testID={testID}
    />
  );
  return (
    <>
      <InputText
        {...problemOf('idNumber', card.idNumber && inputIsInvalid(l10n.idNumber))}
        label={l10n.idNumber}
        initValue={card.idNumber}
        inputFormatters={[digitFormatter]}
        keyboardType="number-pad"
        maxLength={12}
        showCounter={false}
        onChanged={(idNumber) => onChanged({ idNumber })}
        testID="__idCardDetailVnInputTextIdNumber__"
      />
      {date('issueDate', l10n.dateIssue, '__idCardDetailVnInputDateIssue__')}
      {hasExpiryDate && (
        <InputDate
          {...problemOf('expiryDate', card.expiryDate && l10n.doeExpired)}
          label={l10n.dateExpiry}
          // An expired card's date is shown as it was read.
          firstDate={inYears(dates.expiryDate.lastDate, -200)}
          lastDate={dates.expiryDate.lastDate}
          selectedDate={card.expiryDate}
          onChanged={(expiryDate) => onChanged({ expiryDate })}
          testID="__idCardDetailVnInputDateExpiry__"
        />
      )}
      <InputText
        {...problemOf('fullName', l10n.nameRemarkIdCard)}
        label={l10n.fullName}
        initValue={card.fullName}
        enabled={!hasKnownName}
        inputFormatters={[straightApostrophes]}
        onChanged={(fullName) => onChanged({ fullName })}
        testID="__idCardDetailVnInputTextFullName__"
      />
      {date('dateOfBirth', l10n.dateBirth, '__idCardDetailVnInputDateBirth__')}
    </>
  );
}
