/*
 * Asks in turn whether this is a first start, whether the consent's validity calls for it, and
 * whether the regular check does.
 */
import type { IDatascoreRepository } from '../../domain/IDatascoreRepository.ts';

/** Checks that fail ask for nothing. */
export async function isLegalConsentDue(datascore: IDatascoreRepository): Promise<boolean> {
  if ((await datascore.isFirstStart()).unwrapOr(false)) return true;
  // A failed check reads as false, so the regular check decides.
  const { isShow } = (await datascore.getConsentValidity()).unwrapOr({ isShow: false });
  return isShow === true || datascore.shouldCheckRegularLegalConsent();
}
