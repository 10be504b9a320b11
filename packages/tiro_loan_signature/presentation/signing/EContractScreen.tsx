import { err } from 'neverthrow';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import {
  type EntryHandle,
  openAbove,
  type SarvoCore,
  useBackGuard,
  useEntry,
  useOwnBloc,
  useSarvoCore,
} from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IAppLock } from 'sarvo_shared';
import { tellDone } from 'sarvo_shared/once';
import { SarvoAppBar, SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { DocumentReader } from '../../application/DocumentReader.ts';
import { SigningCubit } from '../../application/SigningCubit.ts';
import { type EContractArguments, SignatureScreens } from '../../domain/SignatureScreens.ts';
import { type ContractDocument, ContractDocumentFailure } from '../../domain/signing/ContractDocument.ts';
import { signatureEvents } from '../../infrastructure/signatureEvents.ts';
import { eContractRepository } from '../../infrastructure/signing/eContractRepository.ts';
import { givenSignature, ownPhoneNumber, stepWatchServices } from '../../infrastructure/signingServices.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { tellFailure } from '../consent/tellFailure.ts';
import { DocumentsToSign } from '../shared/DocumentsToSign.tsx';

/** The contract, to be read and signed by a code. It closes once the lender has taken note of the signature. */
export function EContractScreen(step: EContractArguments) {
  const { applicationCode } = step;
  const core = useSarvoCore();
  const { di, navigator } = core;
  const screen = useEntry();
  const l10n = useL10n(L10nTiroLoanSignature);
  const { track, trackScreen } = useTracking(signatureEvents);
  const reader = useOwnBloc(
    () => new DocumentReader<ContractDocument>((it) => eContractRepository(di).getDocument(it)),
  );
  const signing = useOwnBloc(() => signingOf(core, screen, reader, step));
  const progress = useBloc(signing);

  useBlocListener(signing, (previous, next) => {
    // Nobody has heard of the signature: its code must have got lost.
    if (previous === 'signed' && next === 'reading') void tellFailure(navigator);
    if (next !== 'over') return;
    const event = {
      preparing: 'loanOriginationContractPrepareMaterialsScreenView',
      signed: 'loanOriginationContractAccountSetupScreenView',
    } as const;
    if (previous === 'preparing' || previous === 'signed') {
      trackScreen('loan_origination_application_summary');
      track(event[previous]);
    }
    void givenSignature(di, applicationCode).forget();
    void di.get(IAppLock).navigateSafe(() => screen.close(previous === 'signed'));
  });
  useBackGuard(() => {
    void navigator.toMainScreen();
    return false;
  });

  const sign = () => {
    track('loanOriginationContractDetailsSignClick');
    void signing.sign();
  };
  const isWaiting = progress === 'preparing' || progress === 'signed' || progress === 'over';
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.eContractDetails} />}
      body={
        isWaiting ? (
          <WaitingScreen
            title={progress === 'preparing' ? l10n.yourDocumentsAreBeingPrepared : l10n.pleaseWaitDesciption}
          />
        ) : (
          <DocumentsToSign
            signing={signing}
            reader={reader}
            consent={l10n.eContractConsentText}
            agreeText={l10n.eContractIAgree}
            onAgreed={sign}
            screenName="e_contract_details"
          />
        )
      }
    />
  );
}

function signingOf(
  core: SarvoCore,
  screen: EntryHandle,
  reader: DocumentReader<ContractDocument>,
  { journey, applicationCode, otpPhoneNumber }: EContractArguments,
): SigningCubit {
  const { di, navigator } = core;
  const repository = eContractRepository(di);
  const signature = givenSignature(di, applicationCode);
  const signing: SigningCubit = new SigningCubit({
    ...stepWatchServices(di, journey),
    stepId: 'LoanSignatureSignId',
    reader,
    getDocuments: async () =>
      (await signature.isGiven())
        ? err(ContractDocumentFailure.alreadySigned())
        : repository.getSignatureDocuments(applicationCode),
    async sign() {
      // In another tab.
      if (await signature.isGiven()) return true;
      const phoneNumber = otpPhoneNumber || (await ownPhoneNumber(di));
      const codes = repository.codes(applicationCode, signature, () => signing.isOver());
      await openAbove(navigator, screen, () =>
        navigator.pushTyped(SignatureScreens.EContractOtpScreen, {
          arguments: { phoneNumber, requestType: 'signatureContract', codes },
        }),
      );
      const hasSigned = await codes.hasSigned();
      if (hasSigned && !navigator.stack.entries.includes(screen.entry))
        void tellDone(core, `${L10nTiroLoanSignature.signature}: ${applicationCode}`);
      return hasSigned;
    },
  });
  return signing;
}
