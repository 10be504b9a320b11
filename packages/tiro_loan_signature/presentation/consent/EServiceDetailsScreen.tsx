/*
 * Lets the customer read the consent documents and then sign them on a screen above.
 * `DocumentReader` fetches the templates, `SigningCubit` leads through preparing, reading and
 * signing, and `DocumentsToSign` draws both. The listener turns the cubit's states into
 * navigation: a notice once the documents are ready, and closing at the end. The value it closes
 * with tells the opener whether to go on to the papers.
 */
import { useBlocListener } from 'sarvo_bloc';
import { openAbove, useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IAppLock } from 'sarvo_shared';
import { showNotice } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { DocumentReader } from '../../application/DocumentReader.ts';
import { SigningCubit } from '../../application/SigningCubit.ts';
import { type EServiceDetailsArguments, SignatureScreens } from '../../domain/SignatureScreens.ts';
import type { ContractDocument } from '../../domain/signing/ContractDocument.ts';
import { eServiceRepository } from '../../infrastructure/consent/eServiceRepository.ts';
import { signatureEvents } from '../../infrastructure/signatureEvents.ts';
import { stepWatchServices } from '../../infrastructure/signingServices.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { DocumentsToSign } from '../shared/DocumentsToSign.tsx';

/** What the customer consents to when they use the lender's electronic services. They sign it by hand. */
export function EServiceDetailsScreen(step: EServiceDetailsArguments) {
  const { journey, applicationCode, otpPhoneNumber, check } = step;
  const { di, navigator } = useSarvoCore();
  const { track } = useTracking(signatureEvents);
  const screen = useEntry();
  const l10n = useL10n(L10nTiroLoanSignature);
  // Made before the cubit, which is given the same reader that the view shows.
  const reader = useOwnBloc(
    () => new DocumentReader<ContractDocument>((it) => eServiceRepository(di).getTemplate(it)),
  );
  const signing = useOwnBloc(() => {
    // Holds the check that the opener has already fetched, to be used once.
    const checks = [check];
    return new SigningCubit({
      ...stepWatchServices(di, journey),
      stepId: 'loanSignatureCheckId',
      isContract: false,
      reader,
      // The first call pops the given check; by the next the list is empty, `pop` gives undefined,
      // and the back-end is asked anew. So the first load costs no second request, and a later one
      // isn't answered with the old result, which may be an error.
      getDocuments: async () => checks.pop() ?? eServiceRepository(di).getCheck(applicationCode),
      // Only true counts as signed. Somebody who leaves the signature screen gives undefined,
      // which becomes false here.
      sign: async () =>
        (await openAbove(navigator, screen, () =>
          navigator.pushTyped(SignatureScreens.EServiceSignatureScreen, {
            arguments: { applicationCode, otpPhoneNumber },
          }),
        )) === true,
    });
  });
  useBlocListener(signing, (previous, next) => {
    // Tied to the step from `preparing`, so the notice doesn't come up again when the customer
    // returns to reading from another state, such as after leaving the signature.
    if (next === 'reading' && previous === 'preparing') {
      const notice = { title: l10n.eServiceNotSignedOverlayText, button: l10n.okGotIt };
      void openAbove(navigator, screen, () => showNotice(navigator, notice));
    }
    // `signed` closes with true and `over` with false. The check step opens the papers after true,
    // and after false goes on without them.
    if (next === 'signed' || next === 'over')
      void di.get(IAppLock).navigateSafe(() => screen.close(next === 'signed'));
  });
  const sign = () => {
    track('loanOriginationEserviceDetailsSignClick');
    void signing.sign();
  };
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.eServiceDetails} />}
      body={
        <DocumentsToSign
          signing={signing}
          reader={reader}
          consent={l10n.eServiceConsentText}
          agreeText={l10n.eServiceSignup}
          onAgreed={sign}
          screenName="e_service_details"
          countsOne
        />
      }
    />
  );
}
