/*
 * Opens the bank's page for one eMandate and closes with true or false. The page's address carries
 * a return address, and the same address tells the reader which navigation is the answer. Only a
 * result of exactly 'success' closes with true; another value or a missing one gives false.
 */
import '../pictures.ts';
import { returnAddress } from 'kub_platform';
import { useState } from 'react';
import { useDependency, useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage } from 'sarvo_ui';
import { PartnerPage, readReturn, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { DirectDebitSettingsToken } from '../../domain/DirectDebitSettings.ts';
import type { BankPageArguments } from '../../domain/screens.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';

/** The customer agrees at the bank's. */
export function BankPageScreen({ eMandateId }: BankPageArguments) {
  const l10n = useL10n(L10nTiroDirectDebit);
  const { close } = useEntry();
  const { browserPages } = useDependency(DirectDebitSettingsToken);
  // Made once per opening through the lazy initialiser. The page and the reader must hold the same
  // string, so a fresh one on a later render would break the match.
  const [wayBack] = useState(() => returnAddress('mandates'));
  // Encoding keeps a slash in the id from adding a path segment. The path is relative, so
  // browserPages has to end in a slash or its last segment is replaced.
  const url = new URL(`mandate/${encodeURIComponent(eMandateId)}`, browserPages);
  url.searchParams.set('returnUrl', wayBack);
  return (
    <SarvoScaffold
      testID="__page_direct_debit_bank__"
      appBar={<SarvoAppBar title={l10n.ddmDetailTitle} />}
      body={
        <PartnerPage
          url={url.href}
          read={readReturn(wayBack)}
          onAnswer={(answer) => close(answer.get('result') === 'success')}
          meanwhile={{
            title: l10n.continueAtBankTitle,
            subtitle: l10n.continueAtBankText,
            customImage: (
              <AssetSvgImage
                package="tiro_direct_debit"
                name="assets/images/bank.svg"
                width={96}
                height={96}
              />
            ),
            button: l10n.openBankPage,
          }}
        />
      }
    />
  );
}
