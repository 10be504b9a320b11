export type { SasCollector } from './SasCollector.ts';
export type { SpotViewProps } from './SpotViewProps.ts';
export { SpotView, sasCollector } from './sasCollectorSdk';
