import type { AuthRoute } from './routes.ts';

/** Ways back into an account, and changes of what its owner signs in with. By the names of the screens. */
export const recoveryRoutes: Readonly<Record<string, AuthRoute>> = {
  Login2ndIdScreen: {
    routeName: 'login/2nd_id',
    bussinesRouteName: 'login_2nd_id',
    load: async () => (await import('./presentation/secondId/secondIdScreens.ts')).login2ndIdScreen,
  },

  UnblockAccountEntryScreen: {
    routeName: 'unblock-account/entry',
    bussinesRouteName: 'unblock_account_screen',
    load: async () => (await import('./presentation/recovery/entryScreens.tsx')).unblockAccountEntryScreen,
  },
  UnblockAccount2ndIdScreen: {
    routeName: 'unblock-account/2nd-id',
    bussinesRouteName: 'unblock_account_verification',
    load: async () => (await import('./presentation/secondId/secondIdScreens.ts')).unblockAccount2ndIdScreen,
  },
  UnblockAccountSuccessScreen: {
    routeName: 'unblock-account/success',
    bussinesRouteName: 'account_unblocked_screen',
    load: async () =>
      (await import('./presentation/recovery/UnblockAccountSuccessScreen.tsx')).unblockAccountSuccessScreen,
  },

  PinPassRecoveryEntryScreen: {
    routeName: 'pin-pass-recovery/entry',
    bussinesRouteName: 'forgot_password_enter_username',
    load: async () => (await import('./presentation/recovery/entryScreens.tsx')).pinPassRecoveryEntryScreen,
  },
  PinPassRecovery2ndIdScreen: {
    routeName: 'pin-pass-recovery/2nd-id',
    bussinesRouteName: 'forgot_password_second_identifier',
    load: async () => (await import('./presentation/secondId/secondIdScreens.ts')).pinPassRecovery2ndIdScreen,
  },
  PasswordRecoverySetPasswordScreen: {
    routeName: 'pin-pass-recovery/set-password',
    bussinesRouteName: 'forgot_password_reset_pass',
    load: async () =>
      (await import('./presentation/recovery/PasswordRecoverySetPasswordScreen.tsx'))
        .passwordRecoverySetPasswordScreen,
  },
  PinPassRecoverySuccessScreen: {
    routeName: 'pin-pass-recovery/success',
    bussinesRouteName: 'forgot_password_success_pass_reset',
    load: async () =>
      (await import('./presentation/recovery/PinPassRecoverySuccessScreen.tsx')).pinPassRecoverySuccessScreen,
  },

  ForgotUsernamePhoneScreen: {
    routeName: 'forgot-username/current-phone',
    bussinesRouteName: 'forgot_username_enter_phone_number',
    load: async () =>
      (await import('./presentation/recovery/ForgotUsernamePhoneScreen.tsx')).forgotUsernamePhoneScreen,
  },
  ForgotUsername2ndIdScreen: {
    routeName: 'forgot-username/second-id',
    bussinesRouteName: 'forgot_username_second_identifier',
    load: async () => (await import('./presentation/secondId/secondIdScreens.ts')).forgotUsername2ndIdScreen,
  },
  ForgotUsernameUsernameGeneratorScreen: {
    routeName: 'forgot-username/username-generator',
    bussinesRouteName: 'forgot_username_success_phone_number_reminded',
    load: async () =>
      (await import('./presentation/recovery/ForgotUsernameUsernameGeneratorScreen.tsx'))
        .forgotUsernameUsernameGeneratorScreen,
  },

  ChangePhoneEntryScreen: {
    routeName: 'change-phone/login/phone',
    bussinesRouteName: 'change_phone_number_enter_username',
    load: async () =>
      (await import('./presentation/phoneChange/ChangePhoneEntryScreen.tsx')).changePhoneEntryScreen,
  },
  ChangePhone2ndIdScreen: {
    routeName: 'change-phone/login/second-id',
    // Reports know it with the blank.
    bussinesRouteName: 'change_phone_number_second_identifier ',
    load: async () => (await import('./presentation/secondId/secondIdScreens.ts')).changePhone2ndIdScreen,
  },
  ChangePhonePinScreen: {
    routeName: 'change-phone/login/pin',
    bussinesRouteName: 'change_phone_number_enter_pass',
    load: async () =>
      (await import('./presentation/phoneChange/ChangePhonePinScreen.tsx')).changePhonePinScreen,
  },
  ChangePhoneNewPhoneScreen: {
    routeName: 'change-phone/new-phone',
    bussinesRouteName: 'change_phone_number_enter_new_number',
    load: async () =>
      (await import('./presentation/phoneChange/ChangePhoneNewPhoneScreen.tsx')).changePhoneNewPhoneScreen,
  },
  ChangePhoneSuccessScreen: {
    routeName: 'change-phone/success',
    bussinesRouteName: 'change_phone_number_success_number_updated',
    load: async () =>
      (await import('./presentation/phoneChange/ChangePhoneResultScreens.tsx')).changePhoneSuccessScreen,
  },
  ChangePhoneFailScreen: {
    routeName: 'change-phone/fail',
    bussinesRouteName: 'change_phone_number_fail',
    load: async () =>
      (await import('./presentation/phoneChange/ChangePhoneResultScreens.tsx')).changePhoneFailScreen,
  },

  ChangePasswordSetPasswordScreen: {
    routeName: 'general/reset_pin_password',
    bussinesRouteName: 'change_password_screen',
    load: async () =>
      (await import('./presentation/changePassword/ChangePasswordSetPasswordScreen.tsx'))
        .changePasswordSetPasswordScreen,
  },
};
