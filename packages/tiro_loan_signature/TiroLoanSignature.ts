/*
 * Connects the signature of a loan with the app: it hands over the routes and adds the elements,
 * an end finder and a developer tool to collections taken from the service locator. The element
 * list and both halves of the end finder sit behind dynamic imports, so registering them does not
 * itself load their modules.
 */
import { ChildPackage, SarvoCore, type SarvoRoute, type ServiceLocator } from 'sarvo_core';
import { DevToolsItemsToken, EndFindersToken } from 'sarvo_shared';
import { LoanElementsToken } from 'tiro_loan_shared';
import { SignatureScreens } from './domain/SignatureScreens.ts';
import { signatureRoutes } from './routes.ts';

/** The contract of an approved loan: what the customer reads, agrees to and signs. */
export class TiroLoanSignature extends ChildPackage {
  readonly name = 'TiroLoanSignature';

  override get routes(): readonly SarvoRoute[] {
    return signatureRoutes;
  }

  registerDependencies(locator: ServiceLocator): void {
    locator.get(LoanElementsToken).add(async () => (await import('./elements.ts')).signatureElements);
    locator.get(EndFindersToken).add('signature', {
      async ask(begun) {
        const { findSignatureEnd } = await import('./infrastructure/signing/findSignatureEnd.ts');
        return findSignatureEnd(locator, begun);
      },
      tell: async (begun) => (await import('./presentation/signing/tellSigned.ts')).tellSigned(begun),
    });
    locator.get(DevToolsItemsToken).appendAll([
      {
        title: 'Loan Signature Demo',
        // The navigator is looked up on the tap, not while dependencies are being registered.
        onTap: () => void SarvoCore.I.navigator.pushTyped(SignatureScreens.LoanSignatureDemoScreen),
      },
    ]);
  }
}
