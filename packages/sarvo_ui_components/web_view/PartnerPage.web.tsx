import { KubPlatform } from 'kub_platform';
import { waitForLinks } from 'kub_platform/waitingTab';
import { useEffect, useEffectEvent } from 'react';
import { InfoBody } from '../screens/InfoBody.tsx';
import type { PartnerPageProps } from './PartnerPageProps.ts';

/** Other firms refuse to be a page inside another: theirs gets a tab, which comes back with the answer. */
export function PartnerPage<T>({ url, read, onAnswer, meanwhile }: PartnerPageProps<T>) {
  const { button, ...text } = meanwhile;
  const take = useEffectEvent((link: string) => {
    const answer = read(link);
    if (answer !== undefined) onAnswer(answer);
    return answer !== undefined;
  });
  // Where the browser refuses a tab that nobody asked for, the button opens it.
  const open = useEffectEvent(() => void KubPlatform.launchUrl(url));
  useEffect(() => {
    open();
    return waitForLinks((link) => take(link));
  }, []);
  return (
    <InfoBody
      {...text}
      primaryButtonText={button}
      onPrimaryButtonPressed={() => void KubPlatform.launchUrl(url)}
      primaryButtonKey="__openPartnerPageButton__"
    />
  );
}
