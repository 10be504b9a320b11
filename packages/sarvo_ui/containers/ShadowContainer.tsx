/*
 * Wraps children in a rounded card with a soft shadow.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useColorTheme } from '../themes/ColorTheme.tsx';
import { argb, withOpacity } from '../themes/colors.ts';
import { radius } from '../themes/layout.ts';

/**
 * No offset, so the blur spreads evenly to all sides; built once, as it needs no theme.
 */
const boxShadow = `0 0 16px ${withOpacity(argb(0xff000000), 0.1)}`;

export function ShadowContainer({ children }: { readonly children: ReactNode }) {
  const { white } = useColorTheme();
  return <View style={{ borderRadius: radius.m, backgroundColor: white, boxShadow }}>{children}</View>;
}
