import type { ServiceLocator } from 'sarvo_core';
import type { ContractType } from 'tiro_domain';
import { type Tracking, trackingOf, useTracking } from 'tiro_tracking';
import { analyticsOf } from '../products/products.ts';
import { type ProductEvent, productEvents } from './productEvents.ts';

/** Names the contract that an event is about. */
export const contractDimensions = (product: ContractType, contractNumber?: string) => ({
  cd_product_type: analyticsOf(product).type,
  cd_contract_number: contractNumber,
});

/** Tells analytics what a customer does with a contract: `track('celRepay')`. */
export const productTracking = (
  di: ServiceLocator,
  product: ContractType,
  contractNumber?: string,
): Tracking<ProductEvent> => trackingOf(di, productEvents, contractDimensions(product, contractNumber));

/** The same for a screen: `const { track } = useProductTracking('vastro', contractNumber)`. */
export const useProductTracking = (product: ContractType, contractNumber?: string) =>
  useTracking(productEvents, contractDimensions(product, contractNumber));
