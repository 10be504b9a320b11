import { useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { IFeatureFlagRepository } from 'sarvo_shared_core';
import { SelfServiceScreens } from '../domain/screens.ts';
import type { Product } from '../products/FinancialCardState.ts';
import { featuresOf } from '../products/products.ts';
import { useProductTracking } from '../tracking/productTracking.ts';
import { introductionOf, readNotes } from './readNotes.ts';

/**
 * Opens a product's introduction above the product's own screen, until the customer has read it once.
 * Who goes back from there leaves the product too.
 */
export function useIntroduction(product: Product, contractNumber: string): void {
  const { di, navigator } = useSarvoCore();
  const { close } = useEntry();
  const { track } = useProductTracking(product, contractNumber);
  useOnOpened(async (isThere) => {
    const flag = featuresOf(product).introduction?.flag;
    if (!flag || !di.get(IFeatureFlagRepository).isEnabledCached(flag)) return;
    const note = introductionOf(product);
    if ((await readNotes(di).has(note)) || !isThere()) return;
    track('relCelOnboaringScreenView');
    const hasRead = await navigator.pushTyped(SelfServiceScreens.ContractIntroScreen, {
      arguments: { type: product, contractNumber },
    });
    if (hasRead) await readNotes(di).add(note);
    else close();
  });
}
