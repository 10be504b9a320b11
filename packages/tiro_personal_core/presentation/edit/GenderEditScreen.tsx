/*
 * Lets a customer choose between two genders with radio buttons. The choice lives in
 * useProfileEdit, starts from the profile and is posted on confirm. The view receives it as a prop
 * and reports a tap through onChanged, which is the hook's own change function.
 */
import { StyleSheet, View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoRadio, spacing } from 'sarvo_ui';
import type { PersonaInfoArguments } from '../../domain/screens.ts';
import type { UserProfileGender } from '../../domain/UserPersonalInfo.ts';
import { profilePropertiesRepository } from '../../infrastructure/profilePropertiesRepository.ts';
import { L10nTiroPersonal } from '../../l10n/L10nTiroPersonal.ts';
import { EditPage } from './EditPage.tsx';
import { useProfileEdit } from './useProfileEdit.ts';

export function GenderEditScreen({ personalInfo }: PersonaInfoArguments) {
  const { di } = useSarvoCore();
  const { value, isLoading, change, save } = useProfileEdit({
    name: L10nTiroPersonal.tiroPersonalProfileMenuGender,
    initial: personalInfo.gender,
    post: (gender) => profilePropertiesRepository(di).updateGender(gender),
    // The updated profile from the reply is what the screen closes with.
    resultOf: (profile) => profile,
  });
  return (
    <GenderEditView value={value} isLoading={isLoading} onChanged={change} onConfirm={() => save(value)} />
  );
}

interface GenderEditViewProps {
  /**
   * Undefined when the profile has no gender yet; then neither radio matches and the page gets no
   * confirm handler. Once a gender is chosen it can be changed but not cleared here.
   */
  readonly value: UserProfileGender | undefined;
  readonly isLoading: boolean;
  readonly onChanged: (gender: UserProfileGender) => void;
  readonly onConfirm: () => void;
}

function GenderEditView({ value, isLoading, onChanged, onConfirm }: GenderEditViewProps) {
  const l10n = useL10n(L10nTiroPersonal);
  // Builds one radio button in a box that takes half of the row. Both buttons get the same
  // groupValue, so at most one of them matches it. While a save is running onChanged is undefined,
  // so the choice can't move away from the value being sent.
  const radio = (gender: UserProfileGender, label: string, testID: string) => (
    <View style={styles.half}>
      <SarvoRadio
        value={gender}
        groupValue={value}
        label={label}
        onChanged={isLoading ? undefined : onChanged}
        testID={testID}
      />
    </View>
  );
  return (
    <EditPage
      testID="__GenderEditScreen__"
      title={l10n.tiroPersonalProfileMenuGender}
      sectionTitle={l10n.tiroPersonalProfileMenuGenderSectionTitle}
      isLoading={isLoading}
      onConfirm={value && onConfirm}
      buttonTestID="__ConfirmGenderButton__"
    >
      <View role="radiogroup" aria-label={l10n.tiroPersonalProfileMenuGender} style={styles.row}>
        {radio('male', l10n.tiroPersonalProfileMenuMaleName, '__MaleGenderRadioButton__')}
        {radio('female', l10n.tiroPersonalProfileMenuFemaleName, '__FemaleGenderRadioButton__')}
      </View>
    </EditPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: spacing.m },
  half: { flex: 1 },
});
