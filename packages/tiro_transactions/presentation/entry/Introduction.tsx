/*
 * Shows the introduction and notes the purchase as visited once it is drawn, not when the customer
 * continues. EntryPoint reads that note the next time.
 */
import { useEffect } from 'react';
import { useDependency } from 'sarvo_core';
import { IntroductionsToken } from '../../infrastructure/Introductions.ts';
import { IntroductionView, type IntroductionViewProps } from './IntroductionView.tsx';

/** Comes once, before the first purchase of its kind. */
export function Introduction(props: IntroductionViewProps) {
  const introductions = useDependency(IntroductionsToken);
  const { purchase } = props;
  useEffect(() => void introductions.visit(purchase), [introductions, purchase]);
  return <IntroductionView {...props} />;
}
