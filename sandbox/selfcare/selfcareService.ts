import { Hono } from 'hono';
import type { SandboxEnv } from '../SandboxEnv.ts';
import { cardRoutes } from './cards/cardRoutes.ts';
import { gatewayRoutes } from './cards/gatewayRoutes.ts';
import { articleRoutes } from './content/articleRoutes.ts';
import { enumerationRoutes } from './content/enumerationRoutes.ts';
import { homeRoutes } from './content/homeRoutes.ts';
import { inboxRoutes } from './content/inboxRoutes.ts';
import { sampleRoutes } from './content/sampleRoutes.ts';
import { contractRoutes } from './contracts/contractRoutes.ts';
import { biometricRoutes } from './origination/biometricRoutes.ts';
import { scoringRoutes } from './origination/scoringRoutes.ts';
import { shopRoutes } from './origination/shopRoutes.ts';
import { signatureRoutes } from './origination/signatureRoutes.ts';
import { workflowRoutes } from './origination/workflowRoutes.ts';
import { bankRoutes } from './payments/bankRoutes.ts';
import { paymentRoutes } from './payments/paymentRoutes.ts';
import { qrRoutes } from './payments/qrRoutes.ts';
import { userRoutes } from './user/userRoutes.ts';
import { voucherRoutes } from './vouchers/voucherRoutes.ts';

/** Every self-care endpoint, for customers and guests alike. */
export const selfcareService = new Hono<SandboxEnv>()
  .route('/', contractRoutes)
  .route('/', cardRoutes)
  .route('/', voucherRoutes)
  .route('/', gatewayRoutes)
  .route('/', paymentRoutes)
  .route('/', qrRoutes)
  .route('/', bankRoutes)
  .route('/', homeRoutes)
  .route('/', articleRoutes)
  .route('/', inboxRoutes)
  .route('/', enumerationRoutes)
  .route('/', userRoutes)
  .route('/', shopRoutes)
  .route('/', biometricRoutes)
  .route('/', scoringRoutes)
  .route('/', signatureRoutes)
  .route('/', workflowRoutes)
  .route('/', sampleRoutes);
