import type { ReactElement } from 'react';
import { View } from 'react-native';
import { spacing } from 'sarvo_ui';

/** The notes at the top of a product's own screen; no room is taken without any. */
export const AlertsPadding = ({ alerts }: { readonly alerts: readonly ReactElement[] }) =>
  alerts.length > 0 && <View style={{ gap: spacing.s, padding: spacing.m }}>{alerts}</View>;
