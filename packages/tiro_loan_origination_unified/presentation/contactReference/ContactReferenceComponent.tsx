/*
 * Draws the relationship, name and phone of one contact reference. It keeps no state of its own:
 * values and errors come in as props, and each edit goes out through a callback. Two sources of
 * errors meet here, texts from the back-end and flags for a value the other contact already has,
 * and the flags win in the help text. On platforms other than Android, a phone book button can
 * fill in name and number.
 */
import { formatVnNumber, KubPlatform, type PickedContact } from 'kub_platform';
import { useL10n } from 'sarvo_l10n';
import { type DropdownItem, InputDropdown } from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { PhoneBookButton } from 'sarvo_ui_components';
import { TiroInputText } from 'tiro_ui';
import { contactName, contactPhone } from '../../domain/contactReferences.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

interface ContactReferenceComponentProps {
  /**
   * Each item's value is the code that is stored, its child the text that is shown.
   */
  readonly relationships: readonly DropdownItem<string>[];
  readonly relationship: string | undefined;
  /**
   * A name or phone that is already there is validated from the start; an absent one is not, so a
   * fresh form does not open with errors.
   */
  readonly name: string | undefined;
  readonly phone: string | undefined;
  /** What the back-end found wrong. */
  readonly relationshipError: string | undefined;
  readonly nameError: string | undefined;
  readonly phoneError: string | undefined;
  /** Another contact has the same, and can't. */
  readonly isRelationshipTaken: boolean;
  readonly isPhoneTaken: boolean;
  /**
   * Gets the code of the relationship, not the text the customer sees.
   */
  readonly onRelationshipChanged: (code: string) => void;
  readonly onNameChanged: (name: string) => void;
  /**
   * Called for typed text and also for a number picked from the phone book, which has then been
   * through formatVnNumber.
   */
  readonly onPhoneChanged: (phone: string) => void;
}

/** One of the people whom the lender can ask. */
export function ContactReferenceComponent(props: ContactReferenceComponentProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { inputIsInvalid } = useL10n(L10nSarvoUi);
  // The defaults turn a missing error into an empty string. Without them, undefined would differ
  // from '' in the isError tests below and mark fields that have no error.
  const { relationship, name, phone, relationshipError = '', nameError = '', phoneError = '' } = props;
  // Only the first of the contact's numbers is used. A contact without a name or number leaves
  // that field as it was instead of emptying it, and one with both leads to two separate
  // callbacks, the name first.
  const fill = ({ fullName, phoneNumbers: [number] }: PickedContact) => {
    if (fullName) props.onNameChanged(fullName);
    if (number) props.onPhoneChanged(formatVnNumber(number));
  };
  return (
    <>
      <InputDropdown
        testID="__contactReferenceDropdown__"
        label={l10n.relationship}
        items={props.relationships}
        value={relationship}
        onChanged={props.onRelationshipChanged}
        isError={props.isRelationshipTaken || relationshipError !== ''}
        helpText={props.isRelationshipTaken ? inputIsInvalid(l10n.relationship) : relationshipError}
      />
      <TiroInputText
        testID="__contactReferenceName__"
        label={l10n.contactReferenceHintName}
        initValue={name}
        validationRegExp={contactName}
        validateOnBegin={Boolean(name)}
        isError={nameError !== ''}
        helpText={nameError}
        onChanged={props.onNameChanged}
      />
      <TiroInputText
        testID="__contactReferencePhoneNumber__"
        label={l10n.phoneNumber}
        initValue={phone}
        validationRegExp={contactPhone}
        validateOnBegin={Boolean(phone)}
        maxLength={10}
        showCounter={false}
        keyboardType="number-pad"
        isError={props.isPhoneTaken || phoneError !== ''}
        helpText={props.isPhoneTaken ? l10n.phoneNumberError : phoneError}
        onChanged={props.onPhoneChanged}
        suffix={KubPlatform.os !== 'android' && <PhoneBookButton muted={!phone} onContactPicked={fill} />}
      />
    </>
  );
}
