/*
 * Lists the routes for signing in with a second identifier, unblocking an account, recovering a
 * PIN or password, finding a forgotten username, and changing a phone number or password. Each
 * entry ties a screen type to its path, to a separate business name and to a loader for the
 * component. Steps of one flow share the start of their path, such as the four under
 * `pin-pass-recovery/`, but nothing here sets the order in which they are opened. The screen types
 * come from three tables, and authRoutes spreads the finished list in after its own routes.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { RecoveryScreens } from './domain/recovery/screens.ts';
import { AuthScreens } from './domain/screens.ts';

/**
 * Every loader below goes through this function, so the recovery screens arrive as one module with
 * the first of them that is opened. Later calls get the module that is already loaded: going from
 * UnblockAccountEntryScreen to UnblockAccount2ndIdScreen doesn't evaluate it again. A static
 * import would evaluate all the screens as soon as the route list is read. Each loader picks its
 * component by export name, so a screen renamed in `presentation/recovery/screens.ts` has to be
 * renamed here as well. A failed load rejects the loader's promise and is left to whoever called
 * it.
 */
const recovery = () => import('./presentation/recovery/screens.ts');

/** Ways back into an account, and changes of what its owner signs in with. */
export const recoveryRoutes: readonly SarvoRoute[] = [
  screenRoute(
    AuthScreens.Login2ndIdScreen,
    { routeName: 'login/2nd_id', bussinesRouteName: 'login_2nd_id' },
    async () => (await recovery()).Login2ndIdScreen,
  ),
  screenRoute(
    AuthScreens.UnblockAccountEntryScreen,
    { routeName: 'unblock-account/entry', bussinesRouteName: 'unblock_account_screen' },
    async () => (await recovery()).UnblockAccountEntryScreen,
  ),
  screenRoute(
    RecoveryScreens.UnblockAccount2ndIdScreen,
    { routeName: 'unblock-account/2nd-id', bussinesRouteName: 'unblock_account_verification' },
    async () => (await recovery()).UnblockAccount2ndIdScreen,
  ),
  screenRoute(
    RecoveryScreens.UnblockAccountSuccessScreen,
    { routeName: 'unblock-account/success', bussinesRouteName: 'account_unblocked_screen' },
    async () => (await recovery()).UnblockAccountSuccessScreen,
  ),
  screenRoute(
    AuthScreens.PinPassRecoveryEntryScreen,
    { routeName: 'pin-pass-recovery/entry', bussinesRouteName: 'forgot_password_enter_username' },
    async () => (await recovery()).PinPassRecoveryEntryScreen,
  ),
  screenRoute(
    RecoveryScreens.PinPassRecovery2ndIdScreen,
    { routeName: 'pin-pass-recovery/2nd-id', bussinesRouteName: 'forgot_password_second_identifier' },
    async () => (await recovery()).PinPassRecovery2ndIdScreen,
  ),
  screenRoute(
    RecoveryScreens.PasswordRecoverySetPasswordScreen,
    { routeName: 'pin-pass-recovery/set-password', bussinesRouteName: 'forgot_password_reset_pass' },
    async () => (await recovery()).PasswordRecoverySetPasswordScreen,
  ),
  screenRoute(
    RecoveryScreens.PinPassRecoverySuccessScreen,
    { routeName: 'pin-pass-recovery/success', bussinesRouteName: 'forgot_password_success_pass_reset' },
    async () => (await recovery()).PinPassRecoverySuccessScreen,
  ),
  screenRoute(
    AuthScreens.ForgotUsernamePhoneScreen,
    { routeName: 'forgot-username/current-phone', bussinesRouteName: 'forgot_username_enter_phone_number' },
    async () => (await recovery()).ForgotUsernamePhoneScreen,
  ),
  screenRoute(
    RecoveryScreens.ForgotUsername2ndIdScreen,
    { routeName: 'forgot-username/second-id', bussinesRouteName: 'forgot_username_second_identifier' },
    async () => (await recovery()).ForgotUsername2ndIdScreen,
  ),
  screenRoute(
    RecoveryScreens.ForgotUsernameUsernameGeneratorScreen,
    {
      routeName: 'forgot-username/username-generator',
      bussinesRouteName: 'forgot_username_success_phone_number_reminded',
    },
    async () => (await recovery()).ForgotUsernameUsernameGeneratorScreen,
  ),
  screenRoute(
    RecoveryScreens.ChangePhoneEntryScreen,
    { routeName: 'change-phone/login/phone', bussinesRouteName: 'change_phone_number_enter_username' },
    async () => (await recovery()).ChangePhoneEntryScreen,
  ),
  screenRoute(
    RecoveryScreens.ChangePhone2ndIdScreen,
    {
      routeName: 'change-phone/login/second-id',
      // Reports know it with the blank.
      bussinesRouteName: 'change_phone_number_second_identifier ',
    },
    async () => (await recovery()).ChangePhone2ndIdScreen,
  ),
  screenRoute(
    RecoveryScreens.ChangePhonePinScreen,
    { routeName: 'change-phone/login/pin', bussinesRouteName: 'change_phone_number_enter_pass' },
    async () => (await recovery()).ChangePhonePinScreen,
  ),
  screenRoute(
    RecoveryScreens.ChangePhoneNewPhoneScreen,
    { routeName: 'change-phone/new-phone', bussinesRouteName: 'change_phone_number_enter_new_number' },
    async () => (await recovery()).ChangePhoneNewPhoneScreen,
  ),
  screenRoute(
    RecoveryScreens.ChangePhoneSuccessScreen,
    { routeName: 'change-phone/success', bussinesRouteName: 'change_phone_number_success_number_updated' },
    async () => (await recovery()).ChangePhoneSuccessScreen,
  ),
  screenRoute(
    RecoveryScreens.ChangePhoneFailScreen,
    { routeName: 'change-phone/fail', bussinesRouteName: 'change_phone_number_fail' },
    async () => (await recovery()).ChangePhoneFailScreen,
  ),
  screenRoute(
    Screens.ChangePasswordSetPasswordScreen,
    { routeName: 'general/reset_pin_password', bussinesRouteName: 'change_password_screen' },
    async () => (await recovery()).ChangePasswordSetPasswordScreen,
  ),
];
