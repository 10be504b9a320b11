/*
 * Lists the routes to the personal screens, which the details screen opens by their
 * PersonalScreens keys. Each entry pairs a key with its two route names and a loader that runs an
 * import and picks one export from it. No screen is imported statically here, so this list can be
 * read without loading their code.
 */
import { type SarvoRoute, screenRoute } from 'sarvo_core';
import { PersonalScreens } from './domain/screens.ts';

/**
 * The loaders share this one import: whichever screen is opened first brings in the module with
 * all of them, and later calls get the same module from the module cache.
 */
const screens = () => import('./screens.ts');

/**
 * A loader picks its screen by export name, so renaming an export in screens.ts means changing it
 * here too.
 */
export const personalCoreRoutes: readonly SarvoRoute[] = [
  screenRoute(
    PersonalScreens.ChangeLanguageScreen,
    { routeName: 'profile/language/change', bussinesRouteName: 'profile_language_change_screen' },
    async () => (await screens()).ChangeLanguageScreen,
  ),
  screenRoute(
    PersonalScreens.LangaugeSelectionScreen,
    { routeName: 'profile/language/select', bussinesRouteName: 'profile_language_select_screen' },
    async () => (await screens()).LangaugeSelectionScreen,
  ),
  screenRoute(
    PersonalScreens.FullNameEditScreen,
    { routeName: 'profile/full_name/edit', bussinesRouteName: 'profile_full_name_edit_screen' },
    async () => (await screens()).FullNameEditScreen,
  ),
  screenRoute(
    PersonalScreens.GenderEditScreen,
    { routeName: 'profile/gender/edit', bussinesRouteName: 'profile_gender_edit_screen' },
    async () => (await screens()).GenderEditScreen,
  ),
  screenRoute(
    PersonalScreens.EmailAddressEditScreen,
    { routeName: 'profile/email_address/edit', bussinesRouteName: 'profile_email_address_edit_screen' },
    async () => (await screens()).EmailAddressEditScreen,
  ),
  screenRoute(
    PersonalScreens.PreferredCommunicationScreen,
    {
      routeName: 'profile/preferred_communication',
      bussinesRouteName: 'profile_preferred_communication_screen',
    },
    async () => (await screens()).PreferredCommunicationScreen,
  ),
  screenRoute(
    PersonalScreens.DisableUserScreen,
    { routeName: 'profile/disable_user', bussinesRouteName: 'profile_disable_user_screen' },
    async () => (await screens()).DisableUserScreen,
  ),
  screenRoute(
    PersonalScreens.DisableUserSuccessScreen,
    { routeName: 'profile/disable_user_success', bussinesRouteName: 'profile_disable_user_success_screen' },
    async () => (await screens()).DisableUserSuccessScreen,
  ),
];
