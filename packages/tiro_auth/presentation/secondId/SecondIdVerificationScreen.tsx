/*
 * Draws the step in which customers prove who they are by a second id, shared by several journeys
 * that differ in their request, their next screen and their analytics. The allowed kinds decide
 * whether there is a choice, a single field, or no way forward but contacting support. A bloc
 * owned by the screen holds the choice and the value and calls the journey's post;
 * useSecondIdSteps passes its outcomes back here, to be tracked and then explained or followed by
 * navigation. secondIdScreen binds a journey to this component.
 */
import type { UserSecondIdType } from 'identityapi/common';
import type { Result } from 'neverthrow';
import { useBloc } from 'sarvo_bloc';
import { type SarvoCore, type ServiceLocator, useOwnBloc, useSarvoCore, useStepOfWay } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IEnvironmentConfigRepository } from 'tiro_config';
import { useTracking } from 'tiro_tracking';
import {
  SecondIdVerificationBloc,
  SecondIdVerificationEvent,
} from '../../application/secondId/SecondIdVerificationBloc.ts';
import { AuthScreens, type SecondIdVerificationScreenArguments } from '../../domain/screens.ts';
import { isTyped, type TypedSecondId } from '../../domain/secondId/secondIdRules.ts';
import type { UserVerificationFailure } from '../../domain/UserVerificationFailure.ts';
import { type AuthEvent, authEvents, secondIds } from '../../infrastructure/authEvents.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onContactUs } from '../../navigation/journeyEnds.ts';
import { explainSecondIdFailure } from './explainSecondIdFailure.ts';
import { SecondIdFields } from './SecondIdFields.tsx';
import { SecondIdView } from './SecondIdView.tsx';
import { useSecondIdSteps } from './useSecondIdSteps.ts';

/**
 * 'submitted' is tracked before the request, 'proven' only after it succeeded. 'refused' and
 * 'refusalRead' stand before and after the dialog about a wrong value, so other failures cause
 * neither.
 */
type Moment = 'goBack' | 'submitted' | 'proven' | 'notCustomer' | 'entered' | 'refused' | 'refusalRead';

/** What one journey has of its own in the step that all of them share. */
interface SecondIdJourney<A extends SecondIdVerificationScreenArguments, T> {
  /**
   * A failure is expected as an err result, which ends up in onFailure below. The arguments are
   * passed in so that a journey can pick its own session id or token from them.
   */
  readonly post: (
    di: ServiceLocator,
    screenArguments: A,
    kind: UserSecondIdType,
    value: string,
  ) => Promise<Result<T, UserVerificationFailure>>;
  /**
   * Gets the value of the successful post, and is where a journey navigates onward.
   */
  readonly onSuccess: (core: SarvoCore, screenArguments: A, value: T) => void;
  /** The customer is signing in: whoever is no customer may register instead. */
  readonly isExistingCustomer?: boolean;
  /**
   * Set where "not found" speaks of the answer itself: it is then treated as a wrong value and not
   * as a session that took too long.
   */
  readonly hasNoSession?: boolean;
  /**
   * A moment may send several events, and one that is left out sends none.
   */
  readonly events: { readonly [M in Moment]?: readonly AuthEvent[] };
}

interface SecondIdVerificationScreenProps<A extends SecondIdVerificationScreenArguments, T> {
  readonly journey: SecondIdJourney<A, T>;
  readonly screenArguments: A;
}

/** Asks a customer who has named their account for something that only its owner should know. */
function SecondIdVerificationScreen<A extends SecondIdVerificationScreenArguments, T>({
  journey,
  screenArguments,
}: SecondIdVerificationScreenProps<A, T>) {
  const core = useSarvoCore();
  const tracking = useTracking(authEvents);
  const { di, navigator } = core;
  const l10n = useL10n(L10nTiroAuth);
  const { allowed2ndIds } = screenArguments;
  // 'none' gets no field or radio button of its own beside typed kinds; it is offered as the way
  // out instead.
  const kinds = allowed2ndIds.filter(isTyped);
  // Falls back to the full list when nothing typed is allowed: ['none', 'pan'] gives onlyKind
  // 'pan', ['none'] gives 'none', and [] gives undefined. Despite its name, onlyKind is just the
  // first of several when otherKinds is not empty, so check both.
  const [onlyKind, ...otherKinds] = kinds.length > 0 ? kinds : allowed2ndIds;
  const bloc = useOwnBloc(
    () =>
      new SecondIdVerificationBloc<T>({
        environment: di.get(IEnvironmentConfigRepository),
        firstChoice: otherKinds.length === 0 ? onlyKind : undefined,
        post: (kind, value) => journey.post(di, screenArguments, kind, value),
      }),
  );
  const state = useBloc(bloc);
  useStepOfWay();
  const track = (moment: Moment) => {
    // Reads the bloc at the time of the event and not the state of the last drawing, since
    // callbacks may run after the choice has changed. Before a choice it counts as 'none'.
    const id = secondIds[bloc.state.selectedId ?? 'none'];
    for (const event of journey.events[moment] ?? []) tracking.track(event, { id });
  };

  useSecondIdSteps(bloc, {
    onGoBack: () => track('goBack'),
    onEntered: () => track('entered'),
    onFailure: (failure) =>
      void explainSecondIdFailure(core, failure, {
        blockedBy: 'permanentlyBlocked',
        hasNoSession: journey.hasNoSession,
        onRefused: (step) => track(step === 'told' ? 'refused' : 'refusalRead'),
      }),
    // Tracked before the journey takes over, as that usually leads to another screen.
    onSuccess: (value) => {
      track('proven');
      journey.onSuccess(core, screenArguments, value);
    },
  });

  const submit = () => {
    track('submitted');
    bloc.add(SecondIdVerificationEvent.submit());
  };
  // The arguments go along without a sign-up session, which makes the registration screen start
  // one of its own.
  const register = () => {
    track('notCustomer');
    void navigator.pushTyped(AuthScreens.RegistrationSecondIdNonVindarScreen, {
      arguments: { ...screenArguments, signUpSessionId: undefined },
    });
  };
  // Proves 'none' with the value 'true', in the order choice, value, submit. 'notCustomer' is
  // tracked first, while the choice is still the one the customer had made; 'submitted' follows
  // from submit().
  const submitNone = () => {
    track('notCustomer');
    bloc.add(SecondIdVerificationEvent.select('none'));
    bloc.add(SecondIdVerificationEvent.changeValue('true'));
    submit();
  };
  const notCustomer = { text: l10n.secondIdVerificationNotCustomerButton };
  // A journey for existing customers leads to registration even where 'none' is allowed. The
  // others submit 'none' if they may, and otherwise show no such button.
  const wayOut = journey.isExistingCustomer
    ? { ...notCustomer, testID: '__2ndIdSignUpButton__', onPressed: register }
    : allowed2ndIds.includes('none')
      ? { ...notCustomer, testID: '__2ndIdNoneOptionButton__', onPressed: submitNone }
      : undefined;

  // The lender knows nothing that could be asked for here.
  const isDeadEnd = kinds.length === 0 && !allowed2ndIds.includes('none');
  const heading = journey.isExistingCustomer
    ? l10n.secondIdVerificationHeading
    : l10n.secondIdSetHeadingTitle;
  // Names the kind only if exactly one typed kind is left. For ['pan', 'email'] or ['none'] the
  // general text stands; a dead end replaces either below.
  const subtitle =
    onlyKind && isTyped(onlyKind) && otherKinds.length === 0
      ? subtitles(l10n)[onlyKind]
      : l10n.secondIdVerificationMultipleSubtitle;
  return (
    <SecondIdView
      testID="__secondIdVerificationScreen__"
      title={l10n.secondIdVerificationIdentityTitle}
      heading={heading}
      subtitle={isDeadEnd ? l10n.secondIdVerificationInvalidCredentials : subtitle}
      isLoading={state.isLoading}
      confirm={
        isDeadEnd
          ? { text: l10n.contactTarvel, testID: '__2ndIdContactButton__', onPressed: () => onContactUs(core) }
          : {
              text: l10n.secondIdVerificationConfirmButton,
              testID: '__2ndIdConfirmButton__',
              onPressed: state.isValid ? submit : undefined,
            }
      }
      wayOut={wayOut}
    >
      <SecondIdFields heading={heading} bloc={bloc} kinds={kinds} />
    </SecondIdView>
  );
}

/**
 * The Record type demands a text for each typed kind, so a new kind does not compile until it has
 * one here.
 */
const subtitles = (l10n: typeof L10nTiroAuth): Readonly<Record<TypedSecondId, string>> => ({
  dateOfBirth: l10n.secondIdVerificationDobSubtitle,
  email: l10n.secondIdVerificationEmailSubtitle,
  pan: l10n.secondIdVerificationPancardInputLabel,
  loanAccount: l10n.secondIdVerificationLoanaccountnumberInputLabel,
  idCard: l10n.secondIdVerificationIdnumberInputLabel,
  ktp: l10n.secondIdVerificationKtpInputLabel,
});

/**
 * Takes its arguments in two steps: the journey once, when a screen is defined, and the screen
 * arguments at each opening. The hooks stay inside the component that the inner function returns.
 */
export const secondIdScreen =
  <A extends SecondIdVerificationScreenArguments, T>(journey: SecondIdJourney<A, T>) =>
  (screenArguments: A) => <SecondIdVerificationScreen journey={journey} screenArguments={screenArguments} />;
