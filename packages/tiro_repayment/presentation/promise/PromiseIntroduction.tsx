/*
 * Explains the promise to pay with a heading and four illustrated points. It brings no scaffold or
 * button of its own, so that both the introduction screen and the bottom sheet of the options
 * screen can hold it.
 */
import { useL10n } from 'sarvo_l10n';
import { asImage, IconedInfoListItem, MainHeading, SectionDivider, SectionHeading } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { packageName } from '../pictures.ts';

/**
 * The name must be one of those registered in pictures.ts without a prefix, such as 'promise' for
 * assets/icons/promise.svg.
 */
const drawn = (name: string, size: number) =>
  asImage(`assets/icons/${name}.svg`, { width: size, height: size, imagePackage: packageName });

/** What a promise to pay is. */
export function PromiseIntroduction() {
  const l10n = useL10n(L10nTiroRepayment);
  // The first value of each row is both the icon's name and the React key, so no icon may come
  // twice.
  const details = [
    ['interest', l10n.promiseToPayDetailTitle1, l10n.promiseToPayDetailMessage1],
    ['no_calls', l10n.promiseToPayDetailTitle2, l10n.promiseToPayDetailMessage2],
    ['promise', l10n.promiseToPayDetailTitle3, l10n.promiseToPayDetailMessage3],
    ['quick', l10n.promiseToPayDetailTitle4, l10n.promiseToPayDetailMessage4],
  ] as const;
  return (
    <>
      <MainHeading
        title={l10n.whatIsPromiseToPay}
        subtitle={l10n.promiseToPayDescription}
        image={drawn('promise', 96)}
      />
      <SectionDivider />
      <SectionHeading title={l10n.detail} />
      {details.map(([icon, title, message]) => (
        <IconedInfoListItem key={icon} icon={drawn(icon, 32)} title={title} subtitle={message} />
      ))}
    </>
  );
}
