/*
 * Leads the customer down the directory of banks and closes with the branch at its end. The path
 * chosen so far is the only state; the view draws it and reports which level was tapped. Each tap
 * opens the list for that level with the codes above it, and the entry that comes back is put at
 * the end of the shortened path. A bank given from outside is the first entry from the start and
 * isn't offered for choice.
 */
import { useState } from 'react';
import { useEntry, useNavigator, useOnOpened, useOnTurnedBack } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showToast } from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import { type DirectoryEntry, type DirectoryLevel, directoryLevels } from '../../domain/finder/directory.ts';
import { FinderScreens } from '../../domain/finder/screens.ts';
import { finderEvents } from '../../infrastructure/finder/finderEvents.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { FindIfscCodeView } from './FindIfscCodeView.tsx';

interface FindIfscCodeScreenProps {
  /** The bank, where it is settled already. */
  readonly bankCode?: string;
  /**
   * Only shown, in the heading. The directory is asked by `bankCode`.
   */
  readonly bankName?: string;
}

/** What has to be chosen before each: of a bank that is settled, and of any. */
const firsts = {
  bank: [undefined, undefined],
  state: [undefined, 'pleaseSelectBankFirst'],
  city: ['pleaseSelectState', 'pleaseSelectStateFirst'],
  branch: ['pleaseSelectCity', 'pleaseSelectCityFirst'],
} as const;

/** The customer finds the branch of their bank, and with it its code, step by step. */
export function FindIfscCodeScreen({ bankCode, bankName = '' }: FindIfscCodeScreenProps) {
  const l10n = useL10n(L10nTiroDirectDebit);
  const navigator = useNavigator();
  const { close } = useEntry();
  const { track, trackScreen } = useTracking(finderEvents);
  // Whatever is chosen anew takes all below it along.
  const [chosen, setChosen] = useState<readonly DirectoryEntry[]>(
    bankCode ? [{ code: bankCode, name: bankName }] : [],
  );
  // Only an entry for a branch has one, so this is undefined until the path is complete.
  const branch = chosen.at(-1)?.branch;
  useOnOpened(() => {
    if (!bankCode) trackScreen('find_ifsc_code_screen');
  });
  useOnTurnedBack(() => track('finderLeft', { screen: 'find_ifsc_code' }));

  const choose = async (level: DirectoryLevel) => {
    // For the city, at index 2, these are the bank and the state. An old city and branch are left
    // out.
    const above = chosen.slice(0, directoryLevels.indexOf(level));
    const first = firsts[level][bankCode ? 0 : 1];
    // With only a bank chosen, a tap on the city finds one entry above where two are needed, and
    // the customer is told to choose a state. The bank has index 0 and so never lacks anything.
    if (first && above.length < directoryLevels.indexOf(level))
      return showToast(l10n[first], { isFailure: true });
    track(bankCode ? 'ofBankClicked' : 'ofAnyBankSelected', { level });
    const entry = await navigator.pushTyped(FinderScreens.BankIfscSearchResultScreen, {
      arguments: { codes: above.map(({ code }) => code) },
    });
    // Without an entry, as when the customer turns back from the list, the old path stays whole.
    if (entry) setChosen([...above, entry]);
  };
  const confirm = () => {
    track(bankCode ? 'ofBankClicked' : 'ofAnyBankClicked', { level: 'confirm' });
    // The view hands on `confirm` only when the last entry has a branch, so there is one here.
    close(branch);
  };
  return (
    <FindIfscCodeView
      heading={bankCode ? `${l10n.pleaseProvideDetail} ${bankName}` : l10n.pleaseProvideIfscDetail}
      levels={bankCode ? directoryLevels.slice(1) : directoryLevels}
      chosen={chosen}
      onChoose={(level) => void choose(level)}
      onConfirm={confirm}
    />
  );
}
