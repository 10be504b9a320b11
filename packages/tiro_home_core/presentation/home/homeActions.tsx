/*
 * Provides the two buttons for the home app bar, one to sign in and one for the inbox. Both take
 * their colour from the caller, because the bar behind them changes between red and white as home
 * scrolls.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { type Color, SarvoIconButton, TertiaryButton } from 'sarvo_ui';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { useHasUnread } from '../useHasUnread.ts';

interface HomeActionProps {
  readonly color: Color;
  readonly onPress: () => void;
}

export function SignInAction({ color, onPress }: HomeActionProps) {
  const l10n = useL10n(L10nTiroHome);
  return (
    <TertiaryButton
      text={l10n.loginRegister.trim()}
      textColor={color}
      onPressed={onPress}
      testID="__homeScreenAppBarLoginRegisterButton__"
    />
  );
}

export function InboxAction({ color, onPress }: HomeActionProps) {
  const l10n = useL10n(L10nTiroHome);
  // Changes icon and label together, so that unread messages are also announced to those who
  // cannot see the icon.
  const hasUnread = useHasUnread();
  return (
    <View style={styles.inbox}>
      <SarvoIconButton
        icon={hasUnread ? 'notifications_new_outline' : 'notifications_outline'}
        color={color}
        label={hasUnread ? `${l10n.menuNotifications}, ${l10n.unread}` : l10n.menuNotifications}
        onPressed={onPress}
        testID="__homeScreenAppBarInboxButton__"
      />
    </View>
  );
}

/**
 * Keeps the icon centred in a slot at least 48 wide.
 */
const styles = StyleSheet.create({ inbox: { minWidth: 48, alignItems: 'center' } });
