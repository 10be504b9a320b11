/*
 * Lets the customer check the account, pick a way to authenticate, agree, and start the set-up.
 * One choice object holds account, mode and consent, while the failures counted by the set-up hook
 * shape which modes are offered. Each end of an attempt leads to the success screen, back to the
 * caller, to advice after a refusal, or to a toast. The screen closes with the current account and
 * whether an attempt was made, which the caller needs to decide on a reload.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useBackGuard, useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { showToast } from 'sarvo_ui';
import { documentsRepository } from 'tiro_content/consent';
import { useTracking } from 'tiro_tracking';
import { type AuthMode, authModesOf } from '../../domain/mandate/authModes.ts';
import type { MandateAccount } from '../../domain/mandate/Mandate.ts';
import { DirectDebitScreens, type MandateAccountArguments, type MandateVisit } from '../../domain/screens.ts';
import { mandateEvents, ofMandate } from '../../infrastructure/mandate/mandateEvents.ts';
import { recordMandate } from '../../infrastructure/mandate/recordMandate.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { adviseAfterFailure, askForAadhaar } from './mandateDialogs.tsx';
import { modeTexts } from './modes.ts';
import { UserAccountDetailView } from './UserAccountDetailView.tsx';
import { useMandateSetUp } from './useMandateSetUp.ts';

interface Choice {
  readonly account: MandateAccount;
  /**
   * Undefined until the customer picks one; the first mode on offer stands in for it.
   */
  readonly authMode?: AuthMode | undefined;
  /** To this account, and no other. */
  readonly isAgreed: boolean;
}

/** For analytics. */
const attempts = ['first', 'second', 'third'];
/**
 * Maps the dialog's answers to the wording used in the second analytics event.
 */
const answers = {
  try_again: 'try_again',
  setup_ddm_aadhar: 'set_ddm_using_aadhar',
  try_later: 'will_try_later',
} as const;

/** The customer sees which account is debited, says how to prove it to the bank, and agrees. */
export function UserAccountDetailScreen({ mandate, account: given }: MandateAccountArguments) {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  const l10n = useL10n(L10nTiroDirectDebit);
  const { track, trackScreen } = useTracking(mandateEvents, ofMandate(mandate));
  const ofCustomer = useTracking(mandateEvents);
  const { failures, isLoading, setUp } = useMandateSetUp(mandate);
  const [choice, setChoice] = useState<Choice>({ account: given, isAgreed: false });
  const [hasTried, setHasTried] = useState(false);
  // Starts loading once, on opening, and keeps the promise itself, so nothing on the screen waits
  // for it.
  const [versions] = useState(() => loadVersions(documentsRepository(di)));

  const { account, isAgreed } = choice;
  const modes = authModesOf(account.branch, failures);
  // A mode chosen earlier counts only while it is still offered. If SI-NB was chosen and a failure
  // leaves EMANDATE and SCANMANDATE, chosenMode is undefined and authMode becomes EMANDATE. With
  // no modes at all it is undefined, and Continue stays off.
  const chosenMode = modes.find((it) => it === choice.authMode);
  const authMode = chosenMode ?? modes[0];
  // Takes hasTried as an argument because the state of this render may lag: right after
  // setHasTried(true), goOn would still read the old value.
  const leave = (hasTried: boolean) => close({ account, hasTried } satisfies MandateVisit);

  useOnOpened(() => {
    trackScreen('ddm_bank_account_details');
    track('screenSeen', { screen: 'ddm_bank_account_details' });
  });
  useBackGuard(() => {
    // Whoever left now would not learn what came of it.
    if (isLoading) return false;
    ofCustomer.track('screenLeft', { button: 'cross', screen: 'bank_account_details' });
    track('ddmAccountClicked', { button: 'back' });
    track('ddmAccountClicked', { button: 'back_button' });
    leave(hasTried);
    return false;
  });

  const click = (button: string) => ofCustomer.track('accountClicked', { button });
  // A plain edit opens the form filled with the present account and mode. With needs it gets
  // neither, since another account is wanted.
  const edit = async (needs?: 'aadhaarBank') => {
    const entered = await navigator.pushTyped(DirectDebitScreens.AddUpdateBankDetailsScreen, {
      arguments: { mandate, ...(needs ? { needs } : { account, authMode }) },
    });
    if (!entered) return;
    // Consent was given for the old account, so it is withdrawn with the change. The updater reads
    // the latest choice, as this function has been waiting since an earlier render.
    setChoice(({ authMode }) => ({
      account: entered,
      authMode: needs ? 'EMANDATE' : authMode,
      isAgreed: false,
    }));
  };
  const trackMode = (mode: AuthMode) => {
    const [option, label] = modeTexts[mode].labels;
    ofCustomer.track('modeSelected', { mode: option });
    track('ddmModeSelected', { mode: label });
  };
  // The first one counts as chosen until the customer says otherwise.
  const defaultMode = chosenMode ? undefined : authMode;
  const onDefaultTaken = useEffectEvent(trackMode);
  // Reports the preselected mode on opening, and again when another mode becomes the default, for
  // instance after a failure removed the chosen one.
  useEffect(() => {
    if (defaultMode) onDefaultTaken(defaultMode);
  }, [defaultMode]);

  const choose = async (mode: AuthMode) => {
    trackMode(mode);
    const hasQuicker = modes[0] !== 'EMANDATE';
    // Asks first only when the customer moves to EMANDATE although another mode is listed ahead of
    // it. With SI-DC first, the question appears; with EMANDATE first, or already selected, it
    // doesn't.
    if (mode === 'EMANDATE' && mode !== authMode && hasQuicker) {
      track('ddmAccountSeen', { overlay: 'aadhar_emandate_overlay_impression' });
      const isReady = await askForAadhaar(navigator);
      // Undefined means the question was closed unanswered, so no click is tracked. As with a
      // cancel, the former mode stays.
      if (isReady === undefined) return;
      track('ddmAccountClicked', {
        button: `aadhar_emandate_overlay_click_${isReady ? 'continue' : 'cancel'}`,
      });
      if (!isReady) return;
    }
    setChoice((before) => ({ ...before, authMode: mode }));
  };

  const goOn = async () => {
    if (!authMode) return;
    const [, , sent] = modeTexts[authMode].labels;
    track('accountClicked', { button: 'continue' }, { cd_authentication_mode: sent });
    void recordMandate(di, 'directDebit', mandate, { authMode, versions });
    // Scanning has a screen of its own and doesn't go through setUp, so it neither sets hasTried
    // here nor shows any advice.
    if (authMode === 'SCANMANDATE') {
      return void navigator.pushTyped(DirectDebitScreens.ScanMandateScreen, {
        arguments: { mandate, account },
      });
    }
    const end = await setUp({ account, authMode });
    setHasTried(true);
    // Neither end gives anything to report, so the customer stays here with the account and
    // consent as they were.
    if (end.is === 'unknown' || end.is === 'left') return;
    if (end.is === 'done') {
      void navigator.pushTyped(DirectDebitScreens.DdmSuccessScreen, {
        arguments: { mandate, vendor: end.reply },
      });
    } else if (end.failure.case === 'isSetUp') leave(true);
    else if (end.failure.case === 'refused') void advise(failures + 1);
    else showToast(l10n.someThingWentWrong, { isFailure: true });
  };
  // The caller adds 1 because its failures value dates from before the refusal just met. Count 1
  // gives overlay_first_attempt_fail, 3 gives third, and 4 or more all give fourth.
  const advise = async (count: number) => {
    const overlay = `direct_debit_unsuccessful_${count}`;
    const attempt = `overlay_${attempts[count - 1] ?? 'fourth'}_attempt_fail`;
    track('overlaySeen', { overlay });
    // Holds for counts 1 to 3 alone; from the fourth on, only the first event reports the dialog.
    if (count <= attempts.length) track('ddmAccountSeen', { overlay: attempt });
    const next = await adviseAfterFailure(navigator, {
      name: account.holderName,
      count,
      mayTryAadhaar: authMode !== 'EMANDATE',
    });
    if (!next) return;
    track('overlayClicked', { overlay, button: next });
    track('ddmAccountClicked', { button: `${attempt}_${answers[next]}` });
    if (next === 'try_later') {
      track('failureLeft');
      void navigator.toMainScreen();
    }
    // Trying again needs nothing more: the dialog is gone and Continue can be pressed again.
    if (next !== 'setup_ddm_aadhar') return;
    // If the branch supports eSign, the same account can go on with EMANDATE, and the consent to
    // it stands. Otherwise an account at another bank has to be entered first.
    if (account.branch.standingInstruction.eSign) setChoice({ ...choice, authMode: 'EMANDATE' });
    else void edit('aadhaarBank');
  };
  return (
    <UserAccountDetailView
      account={account}
      modes={modes}
      authMode={authMode}
      isAgreed={isAgreed}
      isLoading={isLoading}
      onEdit={() => {
        click('edit_details');
        track('ddmAccountClicked', { button: 'edit_details' });
        void edit();
      }}
      onModeChosen={(mode) => void choose(mode)}
      onAgreed={(isAgreed) => {
        click(`checkbox_${isAgreed ? 'checked' : 'unchecked'}`);
        setChoice({ ...choice, isAgreed });
      }}
      onDocumentOpened={click}
      onContinue={() => void goOn()}
    />
  );
}

/** Of the very texts that the customer can read and agrees to. */
async function loadVersions({ getDocumentById }: ReturnType<typeof documentsRepository>) {
  // A document that fails to load or has no version gives undefined, so one missing text doesn't
  // hold up the other or the record.
  const versionOf = async (key: string) =>
    (await getDocumentById(key)).unwrapOr(undefined)?.version?.toString();
  const [versionTnCConsent, versionDesclaimerConsent] = await Promise.all([
    versionOf('direct-debit-tc'),
    versionOf('direct-debit-disclaimer'),
  ]);
  return { versionTnCConsent, versionDesclaimerConsent };
}
