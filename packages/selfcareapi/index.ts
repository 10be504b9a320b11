// Each group of endpoints has a file of its own, with its models: `import { … } from 'selfcareapi/repayment'`.
export { RepaymentApi } from './repayment.ts';
