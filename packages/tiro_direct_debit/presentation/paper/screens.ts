export { PhysicalScanMandateForm } from './PhysicalScanMandateForm.tsx';
export { ScanMandateScreen } from './ScanMandateScreen.tsx';
