/*
 * Builds the account menu's rows on each render from the customer's state, the app's settings,
 * feature flags and the rows that other packages add. Own rows are written as `MenuRow` objects;
 * added ones are turned into the same shape and put beneath the own row they name, and only then
 * does `menuItems` drop what isn't shown. `joinGroups` finally strings the groups together with
 * the developer items. All hooks run before the first return, and the result stays empty until the
 * added rows are known.
 */
import { useContext } from 'react';
import { Linking } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { type ScreenType, useDependency, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { LocalizationBlocToken } from 'sarvo_localizations';
import type { SarvoEvent } from 'sarvo_shared_core';
import type { ListMenuItem } from 'sarvo_ui_components';
import { navigateToAuthEntryPoint, navigateToLogoutScreen } from 'tiro_auth';
import { hosts } from 'tiro_config';
import { IAppFeedback, openHelp, Screens } from 'tiro_domain';
import { PersonalScreens } from 'tiro_personal_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import type { AccountMenuState } from '../../application/account/AccountMenuBloc.ts';
import type { AccountMenuRow } from '../../domain/AccountMenuRows.ts';
import { HomeScreens } from '../../domain/screens.ts';
import { type AccountMenuItem, TiroHomeSettings } from '../../domain/TiroHomeSettings.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { SelectTabContext } from '../main/SelectTabContext.ts';
import { useFlags } from '../useFlags.ts';
import { useHasUnread } from '../useHasUnread.ts';
import { joinGroups, type MenuRow, menuItems } from './menuItems.tsx';
import { useAddedRows } from './useAddedRows.ts';
import { useDeveloperItems } from './useDeveloperItems.ts';

/**
 * `useSettingsMenu` reads the same `deleteUser` key: there it adds the row for deleting the user,
 * here it is one of the reasons to show a guest the settings row.
 */
const flags = {
  deleteUser: 'us_56822_disable_user',
  helpCenter: 'f_19967_help_center',
  feedback: 'us_64046_general_feedback_flow',
} as const;

/** The rows of the account tab, for this customer and market. */
export function useAccountMenu({ isAnonymous, isInsider }: AccountMenuState): readonly ListMenuItem[] {
  const core = useSarvoCore();
  const { navigator } = core;
  const l10n = useL10n(L10nTiroHome);
  const { accountMenuItems, warningZoneBlogCategoryId } = useDependency(TiroHomeSettings);
  const { supportedLocales, insiderLocales } = useBloc(useDependency(LocalizationBlocToken));
  const hasUnread = useHasUnread();
  const feedback = useDependency(IAppFeedback);
  const selectTab = useContext(SelectTabContext);
  const addedRows = useAddedRows();
  const added = addedRows ?? [];
  // One call asks for the flags of own and added rows together, since a hook can't be called once
  // per row of a list that grows. Rows without a flag add nothing: `flatMap` drops the empty
  // array.
  const isOn = useFlags([...Object.values(flags), ...added.flatMap(({ featureFlag }) => featureFlag ?? [])]);
  const developerItems = useDeveloperItems(isInsider);
  const tracking = useDependency(TiroTrackingServiceToken);

  const has = (item: AccountMenuItem) => accountMenuItems.includes(item);
  const isCustomer = !isAnonymous;
  // With one supported locale and one insider locale, an insider has a choice and others have
  // none. A guest sees the settings row for such a choice or for the `deleteUser` flag, a customer
  // in either case.
  const hasLocaleChoice = supportedLocales.length >= 2 || (isInsider && insiderLocales.length > 0);
  /** A tap is told twice: under its older name and as an event of today. */
  const tap =
    (event: SarvoEvent, label: string, open: () => unknown, obsoleteLabel = label) =>
    () => {
      // The notifications row, for example, sends `inbox` here and `account_notifications` below.
      // Rows that give no older label use the same word twice, the second time with the prefix.
      tracking.trackClickEvent({ category: 'user_action_details', label: obsoleteLabel });
      void tracking.trackWithUser({
        action: 'click',
        category: 'account_screen',
        label: `account_${label}`,
        event,
      });
      open();
    };
  const to = (screen: ScreenType<undefined, void>) => () => navigator.pushTyped(screen);

  // Guests don't see an added row unless it says `isForGuests`, even when its flag is on. Its
  // title is a function, called anew on each render, and its tap is tracked only if the row brings
  // `tracked`.
  const toMenuRow = ({ tracked, featureFlag, isForGuests = false, ...row }: AccountMenuRow): MenuRow => {
    const open = () => row.onTap(core);
    return {
      ...row,
      title: row.title(),
      isShown: (isCustomer || isForGuests) && (featureFlag === undefined || isOn(featureFlag)),
      onTap: tracked ? tap(tracked.event, tracked.label, open) : open,
    };
  };
  // Added rows go in before `menuItems` filters, so one placed below `__loansMenuRow__` keeps its
  // place even when the loans row is hidden. Several below the same row keep the order of `added`.
  // One whose `below` matches no own row passed in here isn't drawn, and an added row can't be the
  // anchor of another.
  const withAdded = (rows: readonly MenuRow[]) =>
    menuItems(
      rows.flatMap((row) => [row, ...added.filter(({ below }) => below === row.testID).map(toMenuRow)]),
    );

  const general = withAdded([
    {
      testID: '__profileMenuRow__',
      title: l10n.menuPersonalDetails,
      icon: 'account_outline',
      isShown: isCustomer,
      onTap: tap(
        'homeAccountPersonalDetailsClick',
        'personal_details',
        to(PersonalScreens.PersonalDetailsScreenV2),
      ),
    },
    {
      testID: '__notificationsMenuRow__',
      title: l10n.menuNotifications,
      icon: hasUnread ? 'notifications_new_outline' : 'notifications_outline',
      iconLabel: hasUnread ? l10n.unread : undefined,
      onTap: tap('homeAccountNofiticationsClick', 'notifications', to(Screens.InboxScreen), 'inbox'),
    },
    {
      testID: '__loansMenuRow__',
      title: l10n.menuMyloans,
      icon: 'receipt_outline',
      isShown: isCustomer,
      onTap: tap('homeAccountLoansClick', 'loans', () => selectTab('loans')),
    },
    {
      testID: '__promoMenuRow__',
      title: l10n.menuPromo,
      icon: 'coupon_outline',
      isShown: isCustomer && has('promo'),
      onTap: tap('homeAccountPromoClick', 'promo', () => selectTab('promo')),
    },
    {
      testID: '__settingsRow__',
      title: l10n.menuSettings,
      icon: 'setting_outline',
      isShown: isCustomer || isOn(flags.deleteUser) || hasLocaleChoice,
      onTap: tap('homeAccountSettingsClick', 'settings', to(HomeScreens.SettingsMenuScreen)),
    },
  ]);

  // Help centre and FAQ depend on the same flag in opposite ways, so exactly one is shown; both
  // call `openHelp` and differ in title and tracking.
  const help = withAdded([
    {
      testID: '__editDocumentsRow__',
      title: l10n.menuDocuments,
      icon: 'documents_outline',
      onTap: tap('homeAccountDocumentsClick', 'documents', to(Screens.DocumentsMenuScreen)),
    },
    {
      testID: '__warningZoneMenuRow__',
      title: l10n.tiroMainWarningzone,
      icon: 'flame_outline',
      isShown: has('warningZone'),
      onTap: tap('homeAccountWarningZoneClick', 'warningzone', () =>
        navigator.pushTyped(Screens.BlogsScreen, {
          arguments: { hideBackButton: false, initialCategoryId: warningZoneBlogCategoryId },
        }),
      ),
    },
    {
      testID: '__helpCenterRow__',
      title: l10n.menuHelpCenter,
      icon: 'help_circle_outline',
      isShown: isOn(flags.helpCenter),
      onTap: tap('accountClickHelpCenter', 'help_center', () => openHelp(core)),
    },
    {
      testID: '__faqRow__',
      title: l10n.menuFaq,
      icon: 'help_circle_outline',
      isShown: !isOn(flags.helpCenter),
      onTap: tap('homeAccountFaqClick', 'faq', () => openHelp(core)),
    },
    {
      testID: '__feedbackRow__',
      title: l10n.feedback,
      icon: 'chatbubbles_new_outline',
      isShown: isOn(flags.feedback),
      // This tap doesn't go through `tap`: it sends a single event, and its label has no
      // `account_` prefix.
      onTap: () => {
        const label = 'feedback_suggestions';
        const event = 'appFeedbackAccountMenuClick';
        void tracking.trackWithUser({ action: 'click', category: 'account_screen', label, event });
        feedback.showGeneralFeedback();
      },
    },
    {
      testID: '__contactUsRow__',
      title: l10n.menuContactus,
      icon: 'call_outline',
      onTap: tap('homeAccountContactClick', 'contact', to(Screens.ContactUsScreen), 'contact_us'),
    },
    {
      testID: '__aboutUsRow__',
      title: l10n.menuAboutus,
      icon: 'information_circle_outline',
      onTap: tap('homeAccountAboutUsClick', 'about_us', to(Screens.AboutUsScreen)),
    },
    {
      testID: '__iPriceMenuRow__',
      title: l10n.menuIprice,
      icon: 'pricetag_outline',
      isShown: has('iPrice') && hosts.priceComparisonUrl !== '',
      onTap: tap('homeAccountIPriceClick', 'iprice', () => Linking.openURL(hosts.priceComparisonUrl)),
    },
  ]);

  // Exactly one of the two rows is shown. They share an event, so the labels alone tell a logout
  // from a login. Built with `menuItems` directly, this group takes no added rows.
  const session = menuItems([
    {
      testID: '__logoutRow__',
      title: l10n.menuLogout,
      icon: 'exit_outline',
      isShown: isCustomer,
      onTap: tap('homeAccountLoginRegisterClick', 'logout', () => navigateToLogoutScreen(core, 'userLogout')),
    },
    {
      testID: '__loginRow__',
      title: l10n.menuLogin,
      icon: 'enter_outline',
      isShown: isAnonymous,
      onTap: tap(
        'homeAccountLoginRegisterClick',
        'login_register',
        () => navigateToAuthEntryPoint(core),
        'login',
      ),
    },
  ]);

  // Stands after the last hook because React needs the same hooks in the same order on each
  // render. An empty array passes this check: only `undefined` holds the menu back.
  if (!addedRows) return [];
  return joinGroups([
    { title: l10n.menuGroupGeneral, items: general },
    { title: l10n.menuGroupHelpSupport, items: help },
    { title: '', items: session },
    { title: 'Development', items: developerItems },
  ]);
}
