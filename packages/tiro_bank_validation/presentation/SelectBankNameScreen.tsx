import { useState } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useColorTheme } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, SearchBar, useLoaded } from 'sarvo_ui_components';
import type { BankType } from '../domain/Bank.ts';
import { bankValidation } from '../infrastructure/BankValidationRepository.ts';
import { L10nTiroBankValidation } from '../l10n/L10nTiroBankValidation.ts';
import { BankList } from './BankList.tsx';

/** The customer finds a bank by its name. */
export function SelectBankNameScreen({ bankType }: { readonly bankType: BankType }) {
  const l10n = useL10n(L10nTiroBankValidation);
  const { di } = useSarvoCore();
  const { grey7 } = useColorTheme();
  const { close } = useEntry();
  const banks = useLoaded(() => bankValidation(di).getListOfBanks(bankType));
  const [text, setText] = useState('');
  const wanted = text.toLowerCase();
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.selectBankName} />}
      body={
        <>
          <SearchBar
            hintText={l10n.enterBankName}
            backgroundColor={grey7}
            onSearch={setText}
            onClear={() => setText('')}
          />
          <LoadedView content={banks} screenName="select_bank_name">
            {(all) => (
              <BankList
                banks={all.filter(({ bankName }) => bankName.toLowerCase().includes(wanted))}
                onSelect={close}
              />
            )}
          </LoadedView>
        </>
      }
    />
  );
}
