/*
 * Shows the developers' menu as one scrollable list: the shared entries come first, followed by
 * those registered under DevToolsItemsToken. The shared ones are built from the navigator on each
 * render. Tapping most of them pushes another screen, while the one for translation keys switches
 * the texts in place.
 */
import { type SarvoNavigator, type ScreenType, useDependency, useNavigator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { SarvoIcon, type SarvoIconName } from 'sarvo_ui';
import { type ListMenuItem, MenuListView, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { DevToolsItemsToken } from '../../domain/DevToolsItems.ts';
import { SharedScreens } from '../../domain/SharedScreens.ts';

export function DevToolsScreen() {
  const navigator = useNavigator();
  const { items } = useDependency(DevToolsItemsToken);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title="DEV tools" />}
      body={<MenuListView scrollable items={[...sharedItems(navigator), ...items]} />}
    />
  );
}

function sharedItems(navigator: SarvoNavigator): readonly ListMenuItem[] {
  const item = (title: string, icon: SarvoIconName, onTap: () => void, testID?: string): ListMenuItem => ({
    title,
    icon: <SarvoIcon name={icon} />,
    onTap,
    testID,
  });
  // Gives back a handler, so nothing is pushed while the menu is being built. The type admits
  // screens that take no arguments, and void drops what the push returns.
  const open = (screen: ScreenType<undefined, void>) => () => void navigator.pushTyped(screen);
  return [
    item('Feature flags', 'promo_outline', open(SharedScreens.FeatureFlagsScreen)),
    item('HTTP Inspector', 'beauty_outline', open(SharedScreens.HttpInspectorScreen)),
    item('Network Proxy', 'wifi_outline', open(SharedScreens.ProxySettingScreen), '__network_proxy__'),
    item(
      'Toggle show translation keys',
      'earth_outline',
      () => Messages.toggleShowKeys(),
      '__translation_key__',
    ),
    item('Change ThemeMode', 'eye_outline', open(SharedScreens.ThemeModeScreen)),
  ];
}
