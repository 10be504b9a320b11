/*
 * Looks up the native module once, on load, and derives both exports from it. In a build without
 * that module both are undefined, so callers must check before use.
 */
import { requireNativeView, requireOptionalNativeModule } from 'expo';
import type { ComponentType } from 'react';
import { SasCollector, type SasCollectorSdk } from './SasCollector.ts';
import type { SpotViewProps } from './SpotViewProps.ts';

const sdk = requireOptionalNativeModule<SasCollectorSdk>('sas_collector');

export const sasCollector = sdk ? new SasCollector(sdk) : undefined;

export const SpotView: ComponentType<SpotViewProps> | undefined = sdk
  ? requireNativeView<SpotViewProps>('spotView')
  : undefined;
