import { requireOptionalNativeModule } from 'expo';

/** None on iOS, and in a build without the module. */
const services = requireOptionalNativeModule<{ getAvailability(): Promise<string> }>('KubMobileServices');

const unusable = ['serviceMissing', 'serviceDisabled', 'serviceInvalid', 'notAvailableOnPlatform'];

/** Android phones may lack the store's services, without which nothing reaches the customer. */
export async function hasMobileServices(): Promise<boolean> {
  return services === null || !unusable.includes(await services.getAvailability());
}
