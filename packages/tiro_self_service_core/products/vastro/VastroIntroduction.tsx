/*
 * Lays out a fixed page of texts and pictures: a heading, what the credit line can pay for, its
 * features, and a way to the help centre. It loads nothing and takes no props; the core is needed
 * just to open help. The large picture is found by the name that `productPicture` gives,
 * `assets/images/vastro.svg`, which is registered as `products.ts` loads, so that has to happen
 * before this is drawn.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  AssetSvgImage,
  InfoTile,
  MainHeading,
  NonSelectableInfoBlockLarge,
  SectionDivider,
  SectionHeading,
  TertiaryButton,
} from 'sarvo_ui';
import { openHelp } from 'tiro_domain';
import { type IntroPicture, introPicture } from '../../introduction/introPictures.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { packageName, productPicture } from '../pictures.ts';

/** What a Vastro credit line is for. */
export function VastroIntroduction() {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroSelfService);
  // A plain function called while rendering, so it may use no hooks. It keeps the six rows at one
  // picture size, and the `IntroPicture` type refuses a name that is not among the pictures.
  const row = (picture: IntroPicture, title: string, description: string) => (
    <InfoTile picture={introPicture(picture, 32)} title={title} description={description} />
  );
  return (
    <>
      <MainHeading
        title={l10n.vastroIntroTitle}
        subtitle={l10n.vastroIntroSubtitle}
        image={
          <AssetSvgImage package={packageName} name={productPicture('vastro')} width={104} height={104} />
        }
      />
      <SectionHeading title={l10n.vastroWhatTitle} />
      {row('mobile_prepaid', l10n.vastroWhatSection1Title, l10n.vastroWhatSection1Text)}
      {row('merchant', l10n.vastroWhatSection2Title, l10n.vastroWhatSection2Text)}
      {row('electric_bill', l10n.vastroWhatSection3Title, l10n.vastroWhatSection3Text)}
      <SectionDivider />
      <SectionHeading title={l10n.vastroFeaturesSectionTitle} />
      {row('transaction_icon', l10n.vastroFeatureSection1Title, l10n.vastroFeatureSection1Text)}
      {row('documents', l10n.vastroFeatureSection2Title, l10n.vastroFeatureSection2Text)}
      {row('qr', l10n.vastroFeatureSection3Title, l10n.vastroFeatureSection3Text)}
      <SectionDivider />
      <SectionHeading title={l10n.contractIntroFindOutMore} />
      <NonSelectableInfoBlockLarge
        image={introPicture('faq', 56)}
        title={l10n.vastroHelpCenter}
        description={l10n.vastroHelpCenterText}
        action={
          <TertiaryButton
            text={l10n.viewHelpCenter}
            onPressed={() => openHelp(core)}
            padding={{ paddingHorizontal: 0 }}
          />
        }
      />
    </>
  );
}
