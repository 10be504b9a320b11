/*
 * Shows the settings menu from a bloc of its own, made by the same factory as the account
 * screen's, so the two don't share state. The body stays empty until loading ends, and here the
 * list scrolls by itself.
 */
import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { MenuListView, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { createAccountMenuBloc } from './createAccountMenuBloc.ts';
import { useSettingsMenu } from './useSettingsMenu.tsx';

export function SettingsMenuScreen() {
  const { di } = useSarvoCore();
  const state = useBloc(useOwnBloc(() => createAccountMenuBloc(di)));
  const { menuSettings } = useL10n(L10nTiroHome);
  const items = useSettingsMenu(state);
  return (
    <SarvoScaffold
      testID="__settingsMenuScreen__"
      appBar={<SarvoAppBar title={menuSettings} />}
      body={state.isLoaded && <MenuListView items={items} scrollable />}
    />
  );
}
