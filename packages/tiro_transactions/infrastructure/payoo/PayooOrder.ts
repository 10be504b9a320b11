import type { PayooSettings } from '../../domain/bills/PayooSettings.ts';

export interface PayooOrder {
  readonly serviceId: string;
  readonly secretKey: string;
  readonly settings: PayooSettings;
}

/** Opens Payoo's own screens. Gives its answer, a JSON text, or nothing when the customer went back. */
export type OpenPayoo = (order: PayooOrder) => Promise<string | undefined>;
