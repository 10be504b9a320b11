/*
 * Looks up the native SDK; null where a build lacks it.
 */
import { requireOptionalNativeModule } from 'expo';
import type { ICredolab } from '../../domain/ICredolab.ts';

export const credolab = requireOptionalNativeModule<ICredolab>('credolab');
