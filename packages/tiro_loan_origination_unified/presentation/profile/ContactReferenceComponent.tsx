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
import { PhoneBookButton, PhoneTextInputFormatter } from 'sarvo_ui_components';
import type { CodeListItem } from 'tiro_loan_shared/forms';
import type { Contact } from '../../domain/profile/contacts.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import type { FieldOf } from '../steps/useStepFields.ts';

interface ContactReferenceComponentProps {
  readonly contact: Contact;
  /** Counted from 1. */
  readonly number: number;
  readonly relationships: readonly CodeListItem[];
  /** By which the form knows each entry. */
  readonly names: Readonly<Record<keyof Contact, readonly [string, ...string[]]>>;
  readonly fieldOf: FieldOf;
  readonly onChange: (changes: Partial<Contact>) => void;
}

/** One of the people whom the lender can ask. */
export function ContactReferenceComponent(props: ContactReferenceComponentProps) {
  const { contact, number, relationships, names, fieldOf, onChange } = props;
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
        {...fieldOf(l10n.relationship, ...names.relationship)}
        testID="__contactReferenceDropdown__"
        items={items}
        value={relationship}
        onChanged={(code) => onChange({ relationship: code })}
      />
      <InputText
        {...fieldOf(l10n.contactReferenceHintName, ...names.name)}
        testID="__contactReferenceName__"
        initValue={name}
        inputFormatters={[straightApostrophes]}
        onChanged={(text) => onChange({ name: text })}
      />
      <InputText
        {...fieldOf(l10n.phoneNumber, ...names.phone)}
        testID="__contactReferencePhoneNumber__"
        initValue={phone}
        inputFormatters={[new PhoneTextInputFormatter(phoneNumbers)]}
        maxLength={10}
        showCounter={false}
        keyboardType="number-pad"
        onChanged={(text) => onChange({ phone: text })}
        suffix={KubPlatform.os !== 'android' && <PhoneBookButton muted={!phone} onContactPicked={fill} />}
      />
      <SectionDivider />
    </View>
  );
}

export const relationshipText = (relationships: readonly CodeListItem[], relationship: string | undefined) =>
  relationships.find(({ code }) => code === relationship)?.text.asLocalizedString() ?? '';

const styles = StyleSheet.create({ heading: { padding: spacing.m } });
