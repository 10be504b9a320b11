import { lazyScreen, type SarvoRoute, type ScreenBuilder, sarvoRoute } from 'sarvo_core';

interface PersonalRoute {
  readonly type: string;
  readonly routeName: string;
  /** The screen's name in analytics. */
  readonly bussinesRouteName: string;
  /** Loads the screen, with all that only it uses. */
  readonly load: () => Promise<ScreenBuilder>;
}

const routes: readonly PersonalRoute[] = [
  {
    type: 'ChangeLanguageScreen',
    routeName: 'profile/language/change',
    bussinesRouteName: 'profile_language_change_screen',
    load: async () => (await import('./presentation/language/ChangeLanguageScreen.tsx')).changeLanguageScreen,
  },
  {
    type: 'LangaugeSelectionScreen',
    routeName: 'profile/language/select',
    bussinesRouteName: 'profile_language_select_screen',
    load: async () =>
      (await import('./presentation/language/LangaugeSelectionScreen.tsx')).langaugeSelectionScreen,
  },
  {
    type: 'FullNameEditScreen',
    routeName: 'profile/full_name/edit',
    bussinesRouteName: 'profile_full_name_edit_screen',
    load: async () => (await import('./presentation/edit/FullNameEditScreen.tsx')).fullNameEditScreen,
  },
  {
    type: 'GenderEditScreen',
    routeName: 'profile/gender/edit',
    bussinesRouteName: 'profile_gender_edit_screen',
    load: async () => (await import('./presentation/edit/GenderEditScreen.tsx')).genderEditScreen,
  },
  {
    type: 'EmailAddressEditScreen',
    routeName: 'profile/email_address/edit',
    bussinesRouteName: 'profile_email_address_edit_screen',
    load: async () => (await import('./presentation/edit/EmailAddressEditScreen.tsx')).emailAddressEditScreen,
  },
  {
    type: 'PreferredCommunicationScreen',
    routeName: 'profile/preferred_communication',
    bussinesRouteName: 'profile_preferred_communication_screen',
    load: async () =>
      (await import('./presentation/communication/PreferredCommunicationScreen.tsx'))
        .preferredCommunicationScreen,
  },
  {
    type: 'DisableUserScreen',
    routeName: 'profile/disable_user',
    bussinesRouteName: 'profile_disable_user_screen',
    load: async () => (await import('./presentation/disableUser/DisableUserScreen.tsx')).disableUserScreen,
  },
  {
    type: 'DisableUserSuccessScreen',
    routeName: 'profile/disable_user_success',
    bussinesRouteName: 'profile_disable_user_success_screen',
    load: async () =>
      (await import('./presentation/disableUser/DisableUserSuccessScreen.tsx')).disableUserSuccessScreen,
  },
];

export const personalCoreRoutes: readonly SarvoRoute[] = routes.map(({ load, ...route }) =>
  sarvoRoute({ module: 'TiroPersonalCore', ...route, child: lazyScreen(load) }),
);
