export { SarvoDynamicForms } from './SarvoDynamicForms.ts';
