/*
 * Lets the customer choose between electricity and water, and starts the payment at a tap. The tap
 * marks the choice, reports it and calls payBill, which asks for consent and does the rest.
 */
import { useState } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { OptionItem, WrapGrid } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { transactionsEvents } from '../../infrastructure/transactionsEvents.ts';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { drawn } from '../pictures.ts';
import { payBill } from './payBill.ts';

/**
 * The serviceId must be a key of billEvents, or the payment goes unreported. Because of as const,
 * label and event stay literal types, so that a wrong message or event name does not compile.
 */
const providers = [
  {
    serviceId: 'DIEN',
    label: 'ebillsElectricity',
    picture: 'electricity',
    event: 'ebillPaymentCategoryElectricityClick',
  },
  {
    serviceId: 'NUOC',
    label: 'ebillsWater',
    picture: 'water',
    event: 'ebillPaymentCategoryWaterClick',
  },
] as const;

/** The customer says which bill to pay. */
export function EBillsSelectProviderScreen() {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroTransactions);
  const [selected, setSelected] = useState<string>();
  const { track } = useTracking(transactionsEvents);
  // Nothing waits for payBill here, and the mark is not taken back when it ends: the last bill
  // tapped stays selected.
  const pay = ({ serviceId, event }: (typeof providers)[number]) => {
    setSelected(serviceId);
    track(event);
    void payBill(core, serviceId);
  };
  return (
    <SarvoScaffold
      testID="__EBillsSelectProviderScreen__"
      appBar={<SarvoAppBar title={l10n.ebillsTitle} />}
      body={
        <WrapGrid>
          {providers.map((provider) => (
            <OptionItem
              key={provider.serviceId}
              image={drawn(provider.picture, 48)}
              label={l10n[provider.label]}
              isSelected={selected === provider.serviceId}
              onTap={() => pay(provider)}
            />
          ))}
        </WrapGrid>
      }
    />
  );
}
