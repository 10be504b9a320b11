import type { IFeatureFlagRepository } from 'sarvo_shared_core';
import type { InnovatricsSelfieArguments } from 'tiro_domain';
import { isWantedAgain } from '../../domain/isWantedAgain.ts';
import type { Selfie } from '../../domain/selfie/Selfie.ts';
import { LoanSharedScreens } from '../LoanSharedScreens.ts';

/** Whether the customer may hand in a selfie from before. */
export const mayBeKept = (selfie: Selfie): boolean =>
  !isWantedAgain(selfie) && (!selfie.isForSignature || selfie.documentUploaded);

type Way = Pick<InnovatricsSelfieArguments, 'way'>;

/** How the selfie is taken. Analytics know the ways by their screens, which look alike. */
export function selfieScreenOf(
  { isForSignature }: Selfie,
  flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>,
): Way & { readonly screen: typeof LoanSharedScreens.SelfieScreen } {
  const { ManualSelfieScreen, SelfieScreen, SelfieUnifiedScreen, SelfieV2Screen } = LoanSharedScreens;
  if (!flags.isEnabledCached('f_24412_take_selfie_using_innovatrics'))
    return { screen: ManualSelfieScreen, way: 'manual' };
  if (isForSignature) return { screen: SelfieV2Screen };
  if (flags.isEnabledCached('us_76672_selfie_unified')) return { screen: SelfieUnifiedScreen };
  return { screen: SelfieScreen, way: 'lenient' };
}
