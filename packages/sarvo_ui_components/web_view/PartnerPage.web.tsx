/*
 * Opens the firm's address through `KubPlatform.launchUrl` on mounting, then listens for links
 * while it stays mounted. Each link goes through `read`, and an answer goes on to `onAnswer`. If
 * the launch reports false, a notice takes the place of the subtitle, and the button repeats the
 * launch.
 */
import { KubPlatform } from 'kub_platform';
import { waitForLinks } from 'kub_platform/waitingTab';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { LiveRegion, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { L10nSarvoUiComponents } from '../l10n/L10nSarvoUiComponents.ts';
import { InfoBody } from '../screens/InfoBody.tsx';
import type { PartnerPageProps } from './PartnerPageProps.ts';

/** Other firms refuse to be a page inside another: theirs gets a tab, which comes back with the answer. */
export function PartnerPage<T>({ url, read, onAnswer, meanwhile }: PartnerPageProps<T>) {
  const { button, subtitle, ...look } = meanwhile;
  const { pageNotOpened } = useL10n(L10nSarvoUiComponents);
  const { textSecondary } = useColorTheme();
  const [isRefused, setRefused] = useState(false);
  // Returns whether the link held an answer. As an effect event it calls the latest `read` and
  // `onAnswer` without being a dependency of the effect.
  const take = useEffectEvent((link: string) => {
    const answer = read(link);
    if (answer !== undefined) onAnswer(answer);
    return answer !== undefined;
  });
  // Browsers refuse a tab that opens too long after a tap. The button opens it then.
  const open = async () => setRefused(!(await KubPlatform.launchUrl(url)));
  const openFirst = useEffectEvent(open);
  // The empty list matters: with `url` or the callbacks in it, a change of theirs would launch the
  // address again. The cleanup ends the listening.
  useEffect(() => {
    void openFirst();
    return waitForLinks((link) => take(link));
  }, []);
  return (
    <InfoBody
      {...look}
      subtitle={isRefused ? undefined : subtitle}
      primaryButtonText={button}
      onPrimaryButtonPressed={() => void open()}
      primaryButtonKey="__openPartnerPageButton__"
    >
      <LiveRegion text={isRefused ? pageNotOpened : undefined} style={styles.refusal}>
        {isRefused && (
          <SarvoText.body2 color={textSecondary} textAlign="center">
            {pageNotOpened}
          </SarvoText.body2>
        )}
      </LiveRegion>
    </InfoBody>
  );
}

const styles = StyleSheet.create({ refusal: { paddingHorizontal: spacing.m } });
