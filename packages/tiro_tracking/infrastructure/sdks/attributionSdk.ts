import { requireOptionalNativeModule } from 'expo';
import type { IAttributionSdk } from './IAttributionSdk.ts';

/** Apart from the other SDKs: the app's links need it from the start. */
export const attributionSdk = requireOptionalNativeModule<IAttributionSdk>('KubAttribution');
