/*
 * Lets a customer edit the parts of their name in the order the caller asks for. The screen keeps
 * all three parts as one value in useProfileEdit, and the view below reports one changed part at a
 * time, which the screen merges into that value. On confirm, the profile as it was opened and the
 * edited parts go through changedName before they are posted.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InputText, onlyInto } from 'sarvo_ui';
import { AutofillHintsHelper } from 'tiro_ui';
import { changedName } from '../../domain/changedName.ts';
import type { NameParts } from '../../domain/profileChanges.ts';
import type { FullNameArguments, Name } from '../../domain/screens.ts';
import { profilePropertiesRepository } from '../../infrastructure/profilePropertiesRepository.ts';
import { L10nTiroPersonal } from '../../l10n/L10nTiroPersonal.ts';
import { EditPage } from './EditPage.tsx';
import { useProfileEdit } from './useProfileEdit.ts';

export function FullNameEditScreen({ personalInfo, nameOrder }: FullNameArguments) {
  const { di } = useSarvoCore();
  const { firstName, middleName, lastName } = personalInfo;
  const { value, isLoading, change, save } = useProfileEdit({
    name: L10nTiroPersonal.tiroPersonalProfileMenuFullname,
    initial: { firstName, middleName, lastName },
    // personalInfo stays as it was when the screen opened, so changedName gets the old name next
    // to the new one.
    post: (name: NameParts) =>
      profilePropertiesRepository(di).updateFullName(changedName(personalInfo, name)),
    // The screen closes with the profile from the reply, not with what was typed.
    resultOf: (profile) => profile,
  });
  return (
    <FullNameEditView
      name={value}
      order={nameOrder}
      isLoading={isLoading}
      onChanged={(changes) => change({ ...value, ...changes })}
      onConfirm={() => save(value)}
    />
  );
}

interface FullNameEditViewProps {
  readonly name: NameParts;
  /**
   * Decides both which parts get a field and their sequence. With ['last', 'first'] there are two
   * fields, last name on top; the middle name has none and keeps its initial value in the state.
   */
  readonly order: readonly Name[];
  readonly isLoading: boolean;
  /**
   * Holds just the part that was typed. Given first name Ann and last name Lee, typing Anna sends
   * { firstName: 'Anna' }, and the merge in the screen keeps Lee.
   */
  readonly onChanged: (changes: NameParts) => void;
  readonly onConfirm: () => void;
}

/**
 * Applies to each field by itself, so a name of three parts can have up to 60 characters in all.
 */
const longest = 20;

function FullNameEditView({ name, order, isLoading, onChanged, onConfirm }: FullNameEditViewProps) {
  const l10n = useL10n(L10nTiroPersonal);
  // Keyed by the values that order may contain, so that each part can look up its own label, hints
  // and handler. What the fields have in common is added where they are rendered.
  const inputs = {
    first: {
      label: l10n.tiroPersonalProfileMenuFirstName,
      initValue: name.firstName,
      autofillHints: AutofillHintsHelper.getFirstNameHints(),
      onChanged: (firstName: string) => onChanged({ firstName }),
      testID: '__firstNameInput__',
    },
    middle: {
      label: l10n.tiroPersonalProfileMenuMiddleName,
      initValue: name.middleName,
      autofillHints: AutofillHintsHelper.getMiddleNameHints(),
      onChanged: (middleName: string) => onChanged({ middleName }),
      testID: '__middleNameInput__',
    },
    last: {
      label: l10n.tiroPersonalProfileMenuLastName,
      initValue: name.lastName,
      autofillHints: AutofillHintsHelper.getLastNameHints(),
      onChanged: (lastName: string) => onChanged({ lastName }),
      testID: '__lastNameInput__',
    },
  };
  return (
    <EditPage
      testID="__FullNameEditScreen__"
      title={l10n.tiroPersonalProfileMenuFullname}
      sectionTitle={l10n.tiroPersonalProfileMenuFullNameSectionTitle}
      isLoading={isLoading}
      onConfirm={onConfirm}
      buttonTestID="__fullNameSaveButton__"
    >
      {order.map((part) => (
        <InputText
          key={part}
          {...inputs[part]}
          maxLength={longest}
          toolbarOptions={onlyInto}
          enabled={!isLoading}
        />
      ))}
    </EditPage>
  );
}
