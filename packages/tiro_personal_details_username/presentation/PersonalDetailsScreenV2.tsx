/*
 * Connects the details bloc to the view and to the screens where details are edited. Opening the
 * screen loads the data, and the identity stream feeds later changes into the same bloc. An edit
 * pushes another screen, waits for its result and hands that to the bloc as an event, so the view
 * is drawn from the bloc's state alone. Changing the phone number takes a detour: the bloc first
 * begins a session, and its response then opens the next screen.
 */
import { ISimService } from 'kub_platform';
import { useEffect } from 'react';
import { IIdentityRepository } from 'sarvo_auth';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { ICurrentUserRepository, useFeatureFlag } from 'sarvo_shared_core';
import { dialogWithProgressIndicator } from 'sarvo_ui';
import { RecoveryScreens } from 'tiro_auth';
import { changePhoneRepository } from 'tiro_auth/parts';
import { IProfileRepository, PersonalScreens } from 'tiro_personal_core';
import { PersonalDetailsBloc, PersonalDetailsEvent } from '../application/PersonalDetailsBloc.ts';
import { PersonalDetailsView } from './PersonalDetailsView.tsx';
import { TechnicalError } from './TechnicalError.tsx';

/** Shows the customer's own data; those without a product may change them. */
export function PersonalDetailsScreenV2() {
  const { di, navigator } = useSarvoCore();
  const bloc = useOwnBloc(
    () =>
      new PersonalDetailsBloc({
        profile: di.get(IProfileRepository),
        phoneChange: changePhoneRepository(di),
        identity: di.get(IIdentityRepository),
        users: di.get(ICurrentUserRepository),
      }),
  );
  const { isLoading, isError, info, phoneNumber, cuidStr } = useBloc(bloc);
  // The flag is for going without usernames, so the row shows while it is off.
  const hasUsername = !useFeatureFlag('f_81457_support_processes_without_username');
  const customersChangePhone = useFeatureFlag('us_56879_change_phone_selfie_step');
  const load = () => bloc.add(PersonalDetailsEvent.load());
  useOnOpened(load);
  useEffect(() => {
    // The stream can also give no user, which is skipped. Unsubscribing on cleanup keeps a closed
    // screen from feeding its bloc.
    const changes = di
      .get(IIdentityRepository)
      .streamIdentity()
      .subscribe((user) => user && bloc.add(PersonalDetailsEvent.userChanged(user)));
    return () => changes.unsubscribe();
  }, [di, bloc]);

  // During the first load info is still undefined and the view shows its own progress, so the
  // dialog is kept for work on data already shown.
  const isSaving = isLoading && info !== undefined;
  // What dialogWithProgressIndicator returns becomes the effect's cleanup, which runs when
  // isSaving turns false or the screen goes.
  useEffect(() => (isSaving ? dialogWithProgressIndicator(navigator) : undefined), [isSaving, navigator]);

  useBlocListener(bloc, (previous, { response }) => {
    // Later states carry the same response object along. Without the comparison with the previous
    // one, another state change would open the phone screen again.
    if (response === undefined || response === previous.response) return;
    void changePhone(response.sessionId ?? '');
  });
  const changePhone = async (sessionId: string) => {
    const changed = await navigator.pushTyped(RecoveryScreens.ChangePhoneNewPhoneScreen, {
      arguments: { sessionId, showSuccessScreen: false },
    });
    if (changed !== undefined) bloc.add(PersonalDetailsEvent.reloadPhoneNumber(changed));
  };

  // This return has to stay below the hooks, because React needs them called in the same order on
  // each render.
  if (isError) return <TechnicalError onRetry={load} />;
  const personalInfo = info ?? {};
  const editFullName = async () => {
    const nameOrder = ['last', 'middle', 'first'] as const;
    const changed = await navigator.pushTyped(PersonalScreens.FullNameEditScreen, {
      arguments: { personalInfo, nameOrder },
    });
    if (changed) bloc.add(PersonalDetailsEvent.reloadPersonalInfo(changed));
  };
  const editGender = async () => {
    const changed = await navigator.pushTyped(PersonalScreens.GenderEditScreen, {
      arguments: { personalInfo },
    });
    if (changed) bloc.add(PersonalDetailsEvent.reloadPersonalInfo(changed));
  };
  const editEmail = async () => {
    const changed = await navigator.pushTyped(PersonalScreens.EmailAddressEditScreen, {
      arguments: { personalInfo },
    });
    if (changed !== undefined) bloc.add(PersonalDetailsEvent.reloadEmail(changed));
  };
  const isCustomer = cuidStr !== undefined;
  // Gives undefined for a customer with a cuid, which makes the view leave out the edit button.
  // The phone number has its own condition, as a flag can open it to them too.
  const unlessCustomer = (edit: () => Promise<void>) => (isCustomer ? undefined : () => void edit());
  return (
    <PersonalDetailsView
      info={info}
      phoneNumber={di.get(ISimService).normalizePhone(phoneNumber ?? null) ?? ''}
      hasUsername={hasUsername}
      onEditFullName={unlessCustomer(editFullName)}
      onEditGender={unlessCustomer(editGender)}
      onEditPhoneNumber={
        isCustomer && !customersChangePhone ? undefined : () => bloc.add(PersonalDetailsEvent.initSession())
      }
      onEditEmail={unlessCustomer(editEmail)}
    />
  );
}
