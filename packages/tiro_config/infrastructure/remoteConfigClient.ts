import { requireOptionalNativeModule } from 'expo';
import type { RemoteConfigClient } from './RemoteConfigRepository.ts';

/** None in a build without the module. */
export const remoteConfigClient = requireOptionalNativeModule<RemoteConfigClient>('KubRemoteConfig');
