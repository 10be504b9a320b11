/*
 * Lets the customer read the contract and sign it with a code, then waits for the outcome. The
 * signing's progress leads: it chooses between documents and a waiting page, and its changes set
 * off the tracking, the notice about a lost code and the closing. The signature itself is looked
 * up through a store, and both loading and signing ask there first, so one given earlier or in
 * another tab is not asked for again.
 */
import { err } from 'neverthrow';
import { useState } from 'react';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import {
  type EntryHandle,
  type NavigatorEntry,
  openAbove,
  type SarvoCore,
  useBackGuard,
  useEntry,
  useOwnBloc,
  useSarvoCore,
  whenOnTop,
} from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showOtpDialog } from 'sarvo_otp/screen';
import { type Begun, BegunStoreToken, IAppLock } from 'sarvo_shared';
import { followReading, tellByScreen } from 'sarvo_shared/once';
import { SarvoAppBar, SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { DocumentReader } from '../../application/DocumentReader.ts';
import { SigningCubit } from '../../application/SigningCubit.ts';
import { type EContractArguments, SignatureScreens } from '../../domain/SignatureScreens.ts';
import { type ContractDocument, ContractDocumentFailure } from '../../domain/signing/ContractDocument.ts';
import { signatureEvents } from '../../infrastructure/signatureEvents.ts';
import { eContractRepository } from '../../infrastructure/signing/eContractRepository.ts';
import { GivenSignature } from '../../infrastructure/signing/GivenSignature.ts';
import {
  flowOf,
  ownPhoneNumber,
  signingStep,
  stepWatchServices,
} from '../../infrastructure/signingServices.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { tellFailure } from '../consent/tellFailure.ts';
import { DocumentsToSign } from '../shared/DocumentsToSign.tsx';

/** The contract, to be read and signed by a code. It closes once the lender has taken note of the signature. */
export function EContractScreen(step: EContractArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const screen = useEntry();
  const l10n = useL10n(L10nTiroLoanSignature);
  const { track, trackScreen } = useTracking(signatureEvents);
  const reader = useOwnBloc(
    () => new DocumentReader<ContractDocument>((it) => eContractRepository(di).getDocument(it)),
  );
  // The callback puts off reading signing, which is declared just below, so it must not be called
  // before that line has run.
  const [signature] = useState(() => signatureOf(core, screen, step, () => signing.isStepSeen));
  const signing: SigningCubit = useOwnBloc(() => signingOf(core, screen, { reader, signature, ...step }));
  const progress = useBloc(signing);

  useBlocListener(signing, (previous, next) => {
    // Nobody has heard of the signature: its code must have got lost.
    if (previous === 'signed' && next === 'reading') {
      void tellFailure(navigator);
      // If it were kept, the next attempt would find it and count as signed without asking for a
      // code.
      void signature.forget();
    }
    // Other changes of the progress leave the screen open.
    if (next !== 'over' && next !== 'presumed' && next !== 'refused') return;
    const event = {
      preparing: 'loanOriginationContractPrepareMaterialsScreenView',
      signed: 'loanOriginationContractAccountSetupScreenView',
    } as const;
    // A waiting page is tracked when the wait ends, by the state that it ended from. An end that
    // comes straight from reading tracks neither.
    if (previous === 'preparing' || previous === 'signed') {
      trackScreen('loan_origination_application_summary');
      track(event[previous]);
    }
    void di.get(IAppLock).navigateSafe(async () => {
      const isRefused = next === 'refused';
      // Over ends the signature as done and refused as notDone, while presumed only looks it up.
      const given = await (next === 'presumed'
        ? signature.find()
        : signature.end(isRefused ? 'notDone' : 'done'));
      // Of what failed, a notice tells.
      if (given && !isRefused) void followThanks(core, screen.entry, given);
      // True only if the customer signed here and was not refused: signed to over gives true,
      // preparing to over gives false.
      screen.close(previous === 'signed' && !isRefused);
    });
  });
  useBackGuard(() => {
    void navigator.toMainScreen();
    return false;
  });

  const sign = () => {
    track('loanOriginationContractDetailsSignClick');
    void signing.sign();
  };
  // Failed belongs here, since the error and its retry are drawn around the documents. Preparing
  // and signed get the waiting page.
  const hasDocuments = progress === 'reading' || progress === 'signing' || progress === 'failed';
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.eContractDetails} />}
      body={
        hasDocuments ? (
          <DocumentsToSign
            signing={signing}
            reader={reader}
            consent={l10n.eContractConsentText}
            agreeText={l10n.eContractIAgree}
            onAgreed={sign}
            screenName="e_contract_details"
          />
        ) : (
          <WaitingScreen
            title={progress === 'preparing' ? l10n.yourDocumentsAreBeingPrepared : l10n.pleaseWaitDesciption}
          />
        )
      }
    />
  );
}

/** The screen below goes on, and thanks them. A message may stand above it for a while. */
async function followThanks(core: SarvoCore, entry: NavigatorEntry, signed: Begun): Promise<void> {
  // This has to run before the first await, while the closing screen is still on the stack. If it
  // is the lowest, the index is -1, nothing is found below and no reading is followed.
  const { entries } = core.navigator.stack;
  const below = entries[entries.indexOf(entry) - 1];
  // Taken before the wait and given back after it, whether or not the screen below came to the
  // top.
  const leave = tellByScreen(core, signed);
  if (below && (await whenOnTop(core.navigator, below))) void followReading(core, signed);
  leave();
}

/** This screen tells what came of the signature, as long as it is there. */
function signatureOf(
  core: SarvoCore,
  { entry, lease }: EntryHandle,
  step: EContractArguments,
  isStepSeen: () => boolean,
) {
  const { di, navigator } = core;
  const { applicationCode, journey } = step;
  const isThere = () => navigator.stack.entries.includes(entry);
  // Takes two holds while the screen is there: one is leased to it and ends with it, the other is
  // returned for the caller to end. The lookup further down ends the returned one at once and so
  // keeps just the lease.
  const tell = (begun: Begun) => {
    if (isThere()) lease(tellByScreen(core, begun));
    return tellByScreen(core, begun);
  };
  const signature = new GivenSignature(
    {
      store: di.get(BegunStoreToken),
      tell,
      isThere,
      followReading: (begun) => void followReading(core, begun),
    },
    {
      applicationCode,
      flow: flowOf(di, journey),
      isStepSeen,
      name: `${L10nTiroLoanSignature.signature}: ${applicationCode}`,
    },
  );
  // It may have been given before the app was closed.
  void signature.find().then((begun) => begun && tell(begun)());
  return signature;
}

interface Signing extends EContractArguments {
  readonly reader: DocumentReader<ContractDocument>;
  readonly signature: GivenSignature;
}

function signingOf(core: SarvoCore, screen: EntryHandle, step: Signing): SigningCubit {
  const { di, navigator } = core;
  const { journey, applicationCode, otpPhoneNumber, reader, signature } = step;
  const repository = eContractRepository(di);
  // The type is written out because sign refers to signing inside its own initialiser. That works
  // as long as sign runs after the constructor has returned.
  const signing: SigningCubit = new SigningCubit({
    ...stepWatchServices(di, journey),
    stepId: signingStep,
    isContract: true,
    reader,
    getDocuments: async () =>
      (await signature.find())
        ? err(ContractDocumentFailure.alreadySigned())
        : repository.getSignatureDocuments(applicationCode),
    async sign() {
      // In another tab.
      if (await signature.find()) return true;
      // An empty number falls back to the customer's own, too, which ?? would not do.
      const phoneNumber = otpPhoneNumber || (await ownPhoneNumber(di));
      const codes = repository.codes(applicationCode, signature, () => signing.isOver());
      await openAbove(navigator, screen, () =>
        navigator.pushTyped(SignatureScreens.EContractOtpScreen, {
          arguments: { phoneNumber, requestType: 'signatureContract', codes },
        }),
      );
      // Read before the last answer is awaited, while it still tells whether the code screen was
      // closed in the middle of a check.
      const isLeftEarly = codes.isChecking;
      const answer = await codes.lastCheck();
      // Whoever closed the code screen during a check can't see its error there, so a dialog tells
      // of it here.
      if (answer?.isErr() && isLeftEarly) {
        const dialog = answer.error.case === 'unanswered' ? 'unanswered' : 'unexpected';
        void openAbove(navigator, screen, () => showOtpDialog(navigator, dialog));
      }
      // Closing the code screen without any check gives no answer, which counts as not signed,
      // just as an error does.
      return answer?.isOk() === true;
    },
  });
  return signing;
}
