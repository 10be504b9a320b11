import { useState } from 'react';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { OptionItem, WrapGrid } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { transactionsEvents } from '../../infrastructure/transactionsEvents.ts';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { drawn } from '../pictures.ts';
import { track } from '../track.ts';
import { payBill } from './payBill.ts';

const providers = [
  { serviceId: 'DIEN', label: 'ebillsElectricity', picture: 'electricity' },
  { serviceId: 'NUOC', label: 'ebillsWater', picture: 'water' },
] as const;

/** The customer says which bill to pay. */
export function EBillsSelectProviderScreen() {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroTransactions);
  const [selected, setSelected] = useState<string>();
  const pay = (serviceId: 'DIEN' | 'NUOC') => {
    setSelected(serviceId);
    track(core, transactionsEvents[serviceId]);
    void payBill(core, serviceId);
  };
  return (
    <SarvoScaffold
      testID="__EBillsSelectProviderScreen__"
      appBar={<SarvoAppBar title={l10n.ebillsTitle} />}
      body={
        <WrapGrid>
          {providers.map(({ serviceId, label, picture }) => (
            <OptionItem
              key={serviceId}
              image={drawn(picture, 48)}
              label={l10n[label]}
              isSelected={selected === serviceId}
              onTap={() => pay(serviceId)}
            />
          ))}
        </WrapGrid>
      }
    />
  );
}
