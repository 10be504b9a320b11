/*
 * Shows one level of the bank directory as a searchable list and closes with the entry that was
 * chosen. The number of codes handed in decides the level, and the same codes tell the repository
 * which part to load. The level then sets the title, the hint and the names used for tracking.
 * Whoever opened the screen gets the entry back and opens it again with one code more for the next
 * level.
 */
import { useEntry, useOnOpened, useOnTurnedBack, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ChooseByNameScreen } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { type DirectoryEntry, directoryLevels } from '../../domain/finder/directory.ts';
import { bankIfscRepository } from '../../infrastructure/finder/bankIfscRepository.ts';
import { finderEvents } from '../../infrastructure/finder/finderEvents.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { levelNames } from './levelNames.ts';

interface BankIfscSearchResultScreenProps {
  readonly codes?: readonly string[];
  /**
   * Left out, the search isn't for a mandate. False counts as being for one, just as true does.
   */
  readonly eMandate?: boolean;
}

const nameOf = ({ name }: DirectoryEntry) => name;

/** The customer chooses from one part of the directory of banks. */
export function BankIfscSearchResultScreen({ codes = [], eMandate }: BankIfscSearchResultScreenProps) {
  const l10n = useL10n(L10nTiroDirectDebit);
  const { di } = useSarvoCore();
  const { close } = useEntry();
  const { track, trackScreen } = useTracking(finderEvents);
  // No codes give the bank, ['TARB', 'MH'] gives the city. More codes than there are levels end at
  // the branch.
  const level = directoryLevels[codes.length] ?? 'branch';
  const name = l10n[levelNames[level]];
  const isForMandate = eMandate !== undefined;
  useOnOpened(() => trackScreen(`select_${level}`));
  useOnTurnedBack(() => track('finderLeft', { screen: `select_${level}` }));
  return (
    <ChooseByNameScreen
      testID="__page_bank_ifsc_search_result_screen__"
      title={level === 'bank' && !isForMandate ? l10n.selectBankName : `${l10n.select} ${name}`}
      hintText={l10n.enterNameOf(name)}
      load={() => bankIfscRepository(di).getEntries(codes, eMandate)}
      nameOf={nameOf}
      onSelect={(entry) => {
        // Tracked first, as closing ends the screen.
        track('entrySelected', { level });
        close(entry);
      }}
      onSearch={(text, isFound) => {
        track('entrySearched', { level, text });
        if (!isFound && level === 'bank') track('entryNotFound', { level, text });
      }}
      nothingFound={[l10n.noSearchResultFound, isForMandate && l10n.noBankFoundText]
        .filter(Boolean)
        .join('\n\n')}
      screenName={`select_${level}`}
    />
  );
}
