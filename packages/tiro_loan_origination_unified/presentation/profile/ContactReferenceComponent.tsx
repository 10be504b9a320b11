import { formatVnNumber, KubPlatform, type PickedContact } from 'kub_platform';
import { StyleSheet, View } from 'react-native';
import { useDependency } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { compareTexts, PhoneNumberConfig, tidy } from 'sarvo_shared_core';
import {
  enter,
  InputDropdown,
  InputText,
  SarvoText,
  SectionDivider,
  spacing,
  straightApostrophes,
} from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { PhoneBookButton, PhoneTextInputFormatter } from 'sarvo_ui_components';
import type { CodeListItem } from 'tiro_loan_shared/forms';
import { type Contact, contactName, contactPhone } from '../../domain/profile/contacts.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

interface ContactReferenceComponentProps {
  readonly contact: Contact;
  /** Counted from 1. */
  readonly number: number;
  readonly relationships: readonly CodeListItem[];
  /** What is wrong with each entry. */
  readonly errors: Partial<Contact>;
  readonly onChange: (changes: Partial<Contact>) => void;
}

/** One of the people whom the lender can ask. */
export function ContactReferenceComponent(props: ContactReferenceComponentProps) {
  const { contact, number, relationships, errors, onChange } = props;
  const { relationship, name, phone } = contact;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const phoneNumbers = useDependency(PhoneNumberConfig);
  const items = relationships
    .map(({ code, text }) => ({ value: code, child: text.asLocalizedString() }))
    .sort((a, b) => compareTexts(a.child, b.child));
  const fill = ({ fullName, phoneNumbers: [picked] }: PickedContact) =>
    onChange({
      ...(fullName && { name: tidy(enter(straightApostrophes, fullName).text) }),
      ...(picked && { phone: formatVnNumber(picked) }),
    });
  return (
    <View testID={`contact${number}`}>
      <SarvoText.subtitle2 role="heading" aria-level={2} style={styles.heading}>
        {`${l10n.contact} ${number}`}
      </SarvoText.subtitle2>
      <InputDropdown
        testID="__contactReferenceDropdown__"
        label={l10n.relationship}
        items={items}
        value={relationship}
        onChanged={(code) => onChange({ relationship: code })}
        isError={errors.relationship !== undefined}
        helpText={errors.relationship ?? ''}
      />
      <InputText
        testID="__contactReferenceName__"
        label={l10n.contactReferenceHintName}
        initValue={name}
        inputFormatters={[straightApostrophes]}
        validationRegExp={contactName}
        validateOnBegin={Boolean(name)}
        isError={errors.name !== undefined}
        helpText={errors.name ?? ''}
        onChanged={(text) => onChange({ name: text })}
      />
      <InputText
        testID="__contactReferencePhoneNumber__"
        label={l10n.phoneNumber}
        initValue={phone}
        inputFormatters={[new PhoneTextInputFormatter(phoneNumbers)]}
        validationRegExp={contactPhone}
        validateOnBegin={Boolean(phone)}
        maxLength={10}
        showCounter={false}
        keyboardType="number-pad"
        isError={errors.phone !== undefined}
        helpText={errors.phone ?? ''}
        onChanged={(text) => onChange({ phone: text })}
        suffix={KubPlatform.os !== 'android' && <PhoneBookButton muted={!phone} onContactPicked={fill} />}
      />
      <SectionDivider />
    </View>
  );
}

export const relationshipText = (relationships: readonly CodeListItem[], relationship: string | undefined) =>
  relationships.find(({ code }) => code === relationship)?.text.asLocalizedString() ?? '';

/** What the field says of a relationship that can't be chosen. */
export const invalidRelationship = () =>
  L10nSarvoUi.inputIsInvalid(L10nTiroLoanOriginationUnified.relationship);

const styles = StyleSheet.create({ heading: { padding: spacing.m } });
