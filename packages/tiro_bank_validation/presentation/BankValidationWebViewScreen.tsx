/*
 * Asks for the address of a partner's page, shows that page inside the screen, and closes with
 * `true` once an answer is read from it. One return address ties the steps together: it goes out
 * with the request, and the same value makes the reader that watches for the way back. The heading
 * follows from the validation mode.
 */
import { returnAddress } from 'kub_platform';
import { useState } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  LoadedView,
  PartnerPage,
  readReturn,
  SarvoAppBar,
  SarvoScaffold,
  useLoaded,
} from 'sarvo_ui_components';
import type { StatementsPageArguments } from '../domain/screens.ts';
import { accountCheckRepository } from '../infrastructure/accountCheckRepository.ts';
import { L10nTiroBankValidation } from '../l10n/L10nTiroBankValidation.ts';
import { drawn } from './pictures.ts';

/**
 * `as const` keeps the values as literal message keys, so that the lookup in `l10n` is checked by
 * type.
 */
const headings = {
  netbankingFetch: 'bankValidationHeadingInternetBanking',
  statement: 'bankValidationHeadingPdfStatement',
} as const;

/** The customer lets another firm read the statements of an account, on a page of that firm. */
export function BankValidationWebViewScreen({ onOpened, ...statements }: StatementsPageArguments) {
  const { di } = useSarvoCore();
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroBankValidation);
  // Made once for each mounted screen. If a render made a new one, the reader could wait for
  // another address than the one sent with the request.
  const [wayBack] = useState(() => returnAddress('accounts'));
  // `andTee` runs on success only and passes the result on unchanged, so `onOpened` hears of no
  // partner when the request fails.
  const page = useLoaded(async () =>
    (await accountCheckRepository(di).initWebView(statements, wayBack)).andTee((it) => onOpened(it.partner)),
  );
  return (
    <SarvoScaffold
      testID="__bankValidationWebViewScreen__"
      appBar={<SarvoAppBar title={l10n[headings[statements.validationMode]]} leading="close" />}
      body={
        <LoadedView content={page} screenName="bank_validation_web_view">
          {({ url, ownHosts }) => (
            <PartnerPage
              url={url}
              ownHosts={ownHosts}
              read={readReturn(wayBack)}
              onAnswer={() => close(true)}
              meanwhile={{
                customImage: drawn('bank_icon', 96),
                title: l10n.statementsPageTitle,
                subtitle: l10n.statementsPageText,
                button: l10n.openStatementsPage,
              }}
            />
          )}
        </LoadedView>
      }
    />
  );
}
