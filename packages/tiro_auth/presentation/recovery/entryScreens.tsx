/*
 * Describes the two recovery journeys, for a forgotten password and for a locked account, and
 * gives each to RecoveryEntryScreen. A journey holds the texts, test ids and events for both kinds
 * of identifier, what the code is for, how its token begins a session and where that session
 * leads. The session's contents decide the next screen: a second identifier is asked for when
 * there are kinds to choose from or, for a locked account, when there is a session at all.
 */
import { RecoveryScreens } from '../../domain/recovery/screens.ts';
import type { HelpScreenArguments } from '../../domain/screens.ts';
import { resetPasswordRepository } from '../../infrastructure/recovery/resetPasswordRepository.ts';
import { unblockAccountRepository } from '../../infrastructure/recovery/unblockAccountRepository.ts';
import type { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { MascotSurprise } from '../widgets/Mascot.tsx';
import { RecoveryEntryScreen, type RecoveryJourney } from './RecoveryEntryScreen.tsx';

/**
 * Takes the localisation as a parameter because these journeys are built when the module loads,
 * before a component has asked for its texts.
 */
const passwordTexts = (l10n: typeof L10nTiroAuth) => ({
  title: l10n.forgotPinpass,
  heading: l10n.pinPassRecoveryPhoneHeadingTitle,
});

/**
 * The two steps share their wording but not their reporting: the user name step sends password
 * events, the phone number step PIN events.
 */
const forgottenPassword: RecoveryJourney = {
  steps: {
    username: {
      texts: passwordTexts,
      testIDs: {
        screen: '__passwordRecoveryPhoneScreen__',
        field: '__passwordRecoveryUsernameField__',
        button: '__passwordRecoveryContinueButton__',
      },
      events: {
        goBack: 'authForgotPasswordEnterUsernameOnGoBackClick',
        goOn: 'authForgotPasswordEnterUsernameOnContinueClick',
      },
    },
    phoneNumber: {
      texts: passwordTexts,
      testIDs: { screen: '__pinRecoveryPhoneScreen__', button: '__pinRecoveryContinueButton__' },
      events: {
        goBack: 'authForgotPinEnterPhoneNumberOnGoBackClick',
        goOn: 'authForgotPinEnterPhoneNumberOnContinueClick',
      },
      isEmptiedByTouch: true,
    },
  },
  forgottenTestID: '__passwordRecoveryForgotUsernameButton__',
  codeFor: 'changePasswordTiro',
  begin: (di, token, username) => resetPasswordRepository(di).initSession(token, username),
  goOn: ({ sessionId = '', allowed2ndIds }, { core: { navigator }, entry, username }) => {
    // An empty list means that no second proof is asked for, so the new password comes next. With
    // ["idCard"] the length is 1 and the customer goes to the second identifier first.
    if (allowed2ndIds.length === 0) {
      void navigator.pushReplacementTyped(RecoveryScreens.PasswordRecoverySetPasswordScreen, {
        arguments: { sessionId },
        entry,
      });
    } else {
      // The identifier goes along as username, even if it is a phone number. Passing entry makes
      // the new screen take the place of the code's.
      void navigator.pushReplacementTyped(RecoveryScreens.PinPassRecovery2ndIdScreen, {
        arguments: { sessionId, allowed2ndIds, prefilledInfo: { username } },
        entry,
      });
    }
  },
};

/**
 * Spread into both steps of lockedAccount, so a change here alters both. as const keeps the event
 * names as literals, where they would otherwise widen to string.
 */
const unblockStep = {
  texts: (l10n: typeof L10nTiroAuth) => ({
    title: l10n.unblockPhoneTitle,
    heading: l10n.unblockPhoneHeadingTitle,
    subtitle: l10n.unblockPhoneHeadingSubtitle,
  }),
  mascot: <MascotSurprise />,
  events: {
    goBack: 'authUnblockAccountScreenOnBackClick',
    goOn: 'authUnblockAccountScreenOnContinue',
  },
} as const;

/**
 * Both steps send the same events and share the button's id; only the screen's id tells them apart
 * for a test, besides the field's, which the phone number step lacks.
 */
const lockedAccount: RecoveryJourney = {
  steps: {
    username: {
      ...unblockStep,
      testIDs: {
        screen: '__unblockAccountUsernameScreen__',
        field: '__unblockAccountUsernameInput__',
        button: '__unblockAccountContinueButton__',
      },
    },
    phoneNumber: {
      ...unblockStep,
      testIDs: { screen: '__unblockAccountPhoneScreen__', button: '__unblockAccountContinueButton__' },
    },
  },
  codeFor: 'unblockAccountTiro',
  codeClosedEvent: 'authUnblockAccountOtpScreenOnBackClick',
  begin: (di, token, username) => unblockAccountRepository(di).initSession(token, username),
  goOn: ({ sessionId, allowed2ndIds }, { core: { navigator }, entry, username }) => {
    const prefilledInfo = { username };
    // Without a session the account is open already.
    if (sessionId === undefined) {
      // Takes no entry, unlike the replacement below, which puts its screen in the place of the
      // code's.
      void navigator.pushAlone(RecoveryScreens.UnblockAccountSuccessScreen, { arguments: { prefilledInfo } });
    } else {
      void navigator.pushReplacementTyped(RecoveryScreens.UnblockAccount2ndIdScreen, {
        arguments: { sessionId, allowed2ndIds, prefilledInfo },
        entry,
      });
    }
  },
};

/**
 * The arguments are partial, so the screen also opens without a prefilled identifier. The journey
 * is a module constant and stays the same object on every render.
 */
export const PinPassRecoveryEntryScreen = ({ prefilledInfo }: Partial<HelpScreenArguments>) => (
  <RecoveryEntryScreen journey={forgottenPassword} prefilledInfo={prefilledInfo} />
);

export const UnblockAccountEntryScreen = ({ prefilledInfo }: Partial<HelpScreenArguments>) => (
  <RecoveryEntryScreen journey={lockedAccount} prefilledInfo={prefilledInfo} />
);
