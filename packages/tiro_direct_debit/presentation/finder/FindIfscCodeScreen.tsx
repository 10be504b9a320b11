import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useBackGuard, useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  HorizontalButtonsLayout,
  InputText,
  PrimaryButton,
  radius,
  SarvoIcon,
  SarvoText,
  showToast,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { type DirectoryEntry, type DirectoryLevel, directoryLevels } from '../../domain/finder/directory.ts';
import { FinderScreens } from '../../domain/finder/screens.ts';
import { finderEvents } from '../../infrastructure/finder/finderEvents.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { levelNames } from './levelNames.ts';

interface FindIfscCodeScreenProps {
  /** The bank, where it is settled already. */
  readonly bankCode?: string;
  readonly bankName?: string;
}

/** What has to be chosen before each. */
const firsts = {
  bank: undefined,
  state: 'pleaseSelectBankFirst',
  city: 'pleaseSelectState',
  branch: 'pleaseSelectCity',
} as const;

/** The customer finds the branch of their bank, and with it its code, step by step. */
export function FindIfscCodeScreen({ bankCode, bankName = '' }: FindIfscCodeScreenProps) {
  const l10n = useL10n(L10nTiroDirectDebit);
  const navigator = useNavigator();
  const { close } = useEntry();
  const { track } = useTracking(finderEvents);
  // Whatever is chosen anew takes all below it along.
  const [chosen, setChosen] = useState<readonly DirectoryEntry[]>(
    bankCode ? [{ code: bankCode, name: bankName }] : [],
  );
  const branch = chosen.at(-1)?.branch;
  useBackGuard(() => {
    track('finderLeft', { screen: 'find_ifsc_code' });
    return true;
  });

  const choose = async (level: DirectoryLevel, index: number) => {
    const first = firsts[level];
    if (first && index > chosen.length) return showToast(l10n[first]);
    track(bankCode ? 'ofBankClicked' : 'ofAnyBankSelected', { level });
    const above = chosen.slice(0, index);
    const entry = await navigator.pushTyped(FinderScreens.BankIfscSearchResultScreen, {
      arguments: { codes: above.map(({ code }) => code) },
    });
    if (entry) setChosen([...above, entry]);
  };
  const confirm = () => {
    track(bankCode ? 'ofBankClicked' : 'ofAnyBankClicked', { level: 'confirm' });
    close(branch);
  };
  return (
    <SarvoScaffold
      testID="__page_search_ifsc_code_screen__"
      appBar={<SarvoAppBar title={l10n.ifscCode} />}
      body={
        <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
          <SarvoText.subtitle1 textAlign="center" style={styles.heading}>
            {bankCode ? `${l10n.pleaseProvideDetail} ${bankName}` : l10n.pleaseProvideIfscDetail}
          </SarvoText.subtitle1>
          {directoryLevels.map(
            (level, index) =>
              !(bankCode && level === 'bank') && (
                <InputText
                  key={level}
                  isReadOnly
                  label={l10n[levelNames[level]]}
                  initValue={chosen[index]?.name}
                  onTap={() => void choose(level, index)}
                  suffix={<SarvoIcon name="search_outline" />}
                  testID={`__ifsc_${level}_texfield__`}
                />
              ),
          )}
          {branch && <FoundCode ifsc={branch.ifsc} />}
        </ScrollView>
      }
      bottomNavigationBar={
        <HorizontalButtonsLayout
          primaryButton={
            <PrimaryButton
              text={l10n.confirm}
              onPressed={branch && confirm}
              testID="__ifsc_confirm_button__"
            />
          }
        />
      }
    />
  );
}

function FoundCode({ ifsc }: { readonly ifsc: string }) {
  const l10n = useL10n(L10nTiroDirectDebit);
  const { grey5, success, textSecondary } = useColorTheme();
  return (
    <View role="status" style={[styles.found, { borderColor: grey5 }]}>
      <SarvoText.subtitle2 textAlign="center">
        {l10n.ifscCodeCollon.trim()} <SarvoText.subtitle2 color={success}>{ifsc}</SarvoText.subtitle2>
      </SarvoText.subtitle2>
      <SarvoText.body2 textAlign="center" color={textSecondary}>
        {l10n.weHaveFetchIfsc}
      </SarvoText.body2>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: spacing.l },
  heading: { paddingHorizontal: spacing.m, paddingBottom: spacing.l },
  found: {
    gap: spacing.s,
    marginHorizontal: spacing.m,
    padding: spacing.m,
    borderWidth: 1,
    borderRadius: radius.m,
  },
});
