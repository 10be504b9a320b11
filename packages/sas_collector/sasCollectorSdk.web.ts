/*
 * On the web both exports are undefined, under the same names and types as the native ones.
 */
import type { ComponentType } from 'react';
import type { SasCollector } from './SasCollector.ts';
import type { SpotViewProps } from './SpotViewProps.ts';

export const sasCollector: SasCollector | undefined = undefined;

export const SpotView: ComponentType<SpotViewProps> | undefined = undefined;
