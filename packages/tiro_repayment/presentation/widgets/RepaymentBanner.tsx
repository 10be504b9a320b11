import { ImageServiceBase } from 'kub_platform';
import { useEffect, useState } from 'react';
import { useDependency } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { asImage } from 'sarvo_ui';

const bannerFlag = 'us_93342_repayment_mainscreen_banner';

/** A picture of the lender's choice above the ways to pay. */
export function RepaymentBanner() {
  const flags = useDependency(IFeatureFlagRepository);
  const images = useDependency(ImageServiceBase);
  const [url, setUrl] = useState<string>();
  useEffect(() => {
    if (!flags.isEnabledCached(bannerFlag)) return;
    void flags
      .getFeatureFlagValue(bannerFlag)
      .then((value) => setUrl(images.getUrlFromId(value.unwrapOr(null)) ?? undefined));
  }, [flags, images]);
  return url ? asImage(url, { height: 120, fit: 'cover' }) : null;
}
