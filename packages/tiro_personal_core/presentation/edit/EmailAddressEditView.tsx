/*
 * Shows the email field inside the shared edit page. The address and its validity come from the
 * parent, and typing goes straight back up through onChanged. An error on the field and the
 * availability of the confirm button are decided separately.
 */
import { useL10n } from 'sarvo_l10n';
import { InputText, onlyInto, useMistyped } from 'sarvo_ui';
import { AutofillHintsHelper } from 'tiro_ui';
import { L10nTiroPersonal } from '../../l10n/L10nTiroPersonal.ts';
import { EditPage } from './EditPage.tsx';

interface EmailAddressEditViewProps {
  readonly email: string;
  /**
   * True for an empty address as well, since that is how an email is removed.
   */
  readonly isValid: boolean;
  readonly isLoading: boolean;
  readonly onChanged: (email: string) => void;
  readonly onConfirm: () => void;
}

export function EmailAddressEditView({
  email,
  isValid,
  isLoading,
  onChanged,
  onConfirm,
}: EmailAddressEditViewProps) {
  const l10n = useL10n(L10nTiroPersonal);
  // isMistyped controls the error mark and the help text together, and takes account of focus. The
  // button goes by isValid instead, so it has no handler for a malformed address even if no error
  // is shown yet.
  const { isMistyped, onFocusChanged } = useMistyped({ value: email, isRight: isValid });
  return (
    <EditPage
      testID="__EmailAddressEditScreen__"
      title={l10n.tiroPersonalProfileMenuEmailAddress}
      sectionTitle={l10n.tiroPersonalProfileMenuEmailSectionTitle}
      isLoading={isLoading}
      onConfirm={isValid ? onConfirm : undefined}
      buttonTestID="__emailAddressConfirmButton__"
    >
      <InputText
        testID="__emailAddressInput__"
        label={l10n.tiroPersonalProfileMenuEmailAddress}
        initValue={email}
        keyboardType="email-address"
        autofillHints={AutofillHintsHelper.getEmailHints()}
        toolbarOptions={onlyInto}
        isError={isMistyped}
        helpText={isMistyped ? l10n.tiroPersonalProfileMenuEmailIncorrectFormat : undefined}
        enabled={!isLoading}
        onChanged={onChanged}
        onFocusChanged={onFocusChanged}
      />
    </EditPage>
  );
}
