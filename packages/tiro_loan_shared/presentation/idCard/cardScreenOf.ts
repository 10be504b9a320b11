import type { IFeatureFlagRepository } from 'sarvo_shared_core';
import type { IdCard } from '../../domain/idCard/IdCard.ts';
import { isInVerification } from '../../domain/isInVerification.ts';
import { isWantedAgain } from '../../domain/isWantedAgain.ts';
import { type IdCardArguments, LoanSharedScreens } from '../LoanSharedScreens.ts';

/** The customer has confirmed it, perhaps in an earlier visit, and nobody wants it photographed anew. */
export const isKnown = (card: IdCard): boolean =>
  !isWantedAgain(card) && Boolean(card.image.imageId && card.idNumber);

type Flags = Pick<IFeatureFlagRepository, 'isEnabledCached'>;

/** Whether the classic way assumes that the customer lives where the card says. For some products, most don't. */
export const isAddressAssumed = (card: IdCard, productType: string | undefined, flags: Flags): boolean =>
  card.isCorrespodenceAddressSame &&
  !(/VCC|CCX|SCW/i.test(productType ?? '') && flags.isEnabledCached('us_59219_default_same_address'));

interface Visit {
  /** The customer did not choose to come. */
  readonly isLed: boolean;
  readonly isOutdated: boolean;
}

/** Where the customer photographs the card, or looks at what was read from it. */
export function cardScreenOf(
  card: IdCard,
  flags: Flags,
  { isLed, isOutdated }: Visit,
): Pick<IdCardArguments, 'way'> & { readonly screen: typeof LoanSharedScreens.IdCardScan } {
  const { IdCardC17Screen, IdCardVnScreen, IdCardDetailScreen, IdCardInstruction, IdCardScan } =
    LoanSharedScreens;
  if (isInVerification(card) && card.isForSignature) return { screen: IdCardC17Screen };
  if (flags.isEnabledCached('us_78307_unified_package_vn')) return { screen: IdCardVnScreen };
  if (isKnown(card) && !isOutdated && !isInVerification(card))
    return { screen: IdCardDetailScreen, way: 'classic' };
  return { screen: isLed || card.isForSignature ? IdCardInstruction : IdCardScan, way: 'classic' };
}
