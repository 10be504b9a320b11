import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { PrimaryButton, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { CountdownFormatted } from 'sarvo_ui_components';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';

interface LoginOrCountdownProps extends ComponentProps<typeof PrimaryButton> {
  /** For how many milliseconds the account is locked; none shows the button. */
  readonly timeToBlock: number | undefined;
  /** The lock is over. */
  readonly onFinished: () => void;
  readonly onUnblock: () => void;
  readonly countdownTestID?: string;
}

/** The button that signs in. While the account is locked, it makes room for how long that lasts and for a way out. */
export function LoginOrCountdown({
  timeToBlock,
  onFinished,
  onUnblock,
  countdownTestID = '__countdownLock__',
  ...button
}: LoginOrCountdownProps) {
  const l10n = useL10n(L10nTiroAuth);
  const { textSecondary } = useColorTheme();
  if (timeToBlock === undefined) return <PrimaryButton {...button} />;
  return (
    <View style={styles.column} testID={countdownTestID}>
      <CountdownFormatted
        key={timeToBlock}
        duration={timeToBlock}
        onFinish={onFinished}
        builder={(timeLeft) => (
          <>
            <SarvoText.body2 color={textSecondary} textAlign="center" role="timer">
              {l10n.unblockCountdown(timeLeft)}
            </SarvoText.body2>
            <PrimaryButton text={l10n.unblockAccount} onPressed={onUnblock} />
          </>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignSelf: 'stretch', gap: spacing.s } });
