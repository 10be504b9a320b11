export { TiroBankValidation } from './TiroBankValidation.ts';
