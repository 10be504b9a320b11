import { KubStorageProvider } from 'kub_storage';
import { useEffect, useEffectEvent } from 'react';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { SelfServiceScreens } from '../domain/screens.ts';
import type { Product } from '../products/FinancialCardState.ts';
import { featuresOf } from '../products/products.ts';
import { SelfServiceTrackingServiceToken } from '../tracking/SelfServiceTrackingService.ts';
import { ContractIntroStorage } from './ContractIntroStorage.ts';

/**
 * Opens a product's introduction above the product's own screen, until the customer has read it once.
 * Who goes back from there leaves the product too.
 */
export function useIntroduction(product: Product, contractNumber: string): void {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  const introduce = useEffectEvent(async (isOpen: () => boolean) => {
    const flag = featuresOf(product).introduction?.flag;
    if (!flag || !di.get(IFeatureFlagRepository).isEnabledCached(flag)) return;
    const storage = new ContractIntroStorage(di.get(KubStorageProvider));
    if ((await storage.canSkipInfo(product)) || !isOpen()) return;
    void di.get(SelfServiceTrackingServiceToken).trackRelCelOnboardingScreenView(contractNumber, product);
    const hasRead = await navigator.pushTyped(SelfServiceScreens.ContractIntroScreen, {
      arguments: { type: product, contractNumber },
    });
    if (hasRead) await storage.setSkipShowInfo(product);
    else close();
  });
  useEffect(() => {
    let isOpen = true;
    void introduce(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, []);
}
