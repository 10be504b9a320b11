/*
 * Shows the account tab: a menu built from the state of the screen's own bloc.
 * `createAccountMenuBloc` starts the loading, `useAccountMenu` turns each state into items, and
 * until there are some a progress indicator fills the body. The outer `TabScrollView` does the
 * scrolling, which is why the list's own is off and the bottom safe area is left to it.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoProgressIndicator } from 'sarvo_ui';
import { MenuListView, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { TabScrollView } from '../TabScrollView.tsx';
import { createAccountMenuBloc } from './createAccountMenuBloc.ts';
import { useAccountMenu } from './useAccountMenu.ts';

/** Everything about the customer, and help. */
export function AccountScreen() {
  const { di } = useSarvoCore();
  const state = useBloc(useOwnBloc(() => createAccountMenuBloc(di)));
  const { accountScreenTitle } = useL10n(L10nTiroHome);
  // A hook, so it must run on each render, even while the state isn't loaded and its items aren't
  // shown.
  const items = useAccountMenu(state);
  return (
    <SarvoScaffold
      testID="__accountScreen__"
      safeAreaSettings={{ left: true, top: true, right: true, bottom: false }}
      appBar={<SarvoAppBar title={accountScreenTitle} leading="none" />}
      body={
        state.isLoaded && items.length > 0 ? (
          <TabScrollView testID="__accountPageListView__">
            <MenuListView items={items} scrollable={false} />
          </TabScrollView>
        ) : (
          <View style={styles.waiting}>
            <SarvoProgressIndicator />
          </View>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
