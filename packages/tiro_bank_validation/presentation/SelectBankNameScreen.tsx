/*
 * Loads the banks of one type and lets the customer choose among them by name. The chosen bank
 * becomes the result of this entry, since `close` itself is the selection handler.
 */
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ChooseByNameScreen } from 'sarvo_ui_components';
import type { BankInfoModel, BankType } from '../domain/Bank.ts';
import { bankValidationRepository } from '../infrastructure/bankValidationRepository.ts';
import { L10nTiroBankValidation } from '../l10n/L10nTiroBankValidation.ts';

/**
 * Kept outside the component, so it stays the same function from one render to the next.
 */
const nameOf = ({ bankName }: BankInfoModel) => bankName;

/** The customer finds a bank by its name. */
export function SelectBankNameScreen({ bankType }: { readonly bankType: BankType }) {
  const l10n = useL10n(L10nTiroBankValidation);
  const { di } = useSarvoCore();
  const { close } = useEntry();
  return (
    <ChooseByNameScreen
      title={l10n.selectBankName}
      hintText={l10n.enterBankName}
      load={() => bankValidationRepository(di).getListOfBanks(bankType)}
      nameOf={nameOf}
      onSelect={close}
      screenName="select_bank_name"
    />
  );
}
