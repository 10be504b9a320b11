/*
 * Shows a banner whose picture is named by the value of a feature flag. The flag's value is turned
 * into an address, the address makes the image appear, and the shimmer runs until the image has
 * loaded. A flag that is off, a value without an address or a failed download all leave url
 * undefined, so that nothing is drawn.
 */
import { ImageServiceBase } from 'kub_platform';
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { useDependency } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { imageAcceptHeader, radius, SarvoShimmer, useColorTheme } from 'sarvo_ui';

const bannerFlag = 'us_93342_repayment_mainscreen_banner';

/** A picture of the lender's choice above the ways to pay; nothing where it can't be had. */
export function RepaymentBanner() {
  const flags = useDependency(IFeatureFlagRepository);
  const images = useDependency(ImageServiceBase);
  const { white } = useColorTheme();
  const [url, setUrl] = useState<string>();
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    // The cached answer is there at once, so a banner that is off costs no request for its value.
    if (!flags.isEnabledCached(bannerFlag)) return;
    // A failed result counts as null, and a null address becomes undefined, which is what the
    // state holds for no banner.
    void flags
      .getFeatureFlagValue(bannerFlag)
      .then((value) => setUrl(images.getUrlFromId(value.unwrapOr(null)) ?? undefined));
  }, [flags, images]);
  return url ? (
    <SarvoShimmer isLoading={isLoading} style={styles.banner}>
      <Image
        source={{ uri: url, headers: imageAcceptHeader }}
        resizeMode="stretch"
        onLoad={() => setIsLoading(false)}
        onError={() => setUrl(undefined)}
        style={[styles.picture, isLoading && { backgroundColor: white }]}
      />
    </SarvoShimmer>
  ) : null;
}

const styles = StyleSheet.create({
  banner: { marginHorizontal: 12 },
  picture: { aspectRatio: 1080 / 408, borderRadius: radius.m },
});
