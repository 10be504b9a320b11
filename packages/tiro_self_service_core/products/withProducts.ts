import { SarvoCore } from 'sarvo_core';

/** What all screens about products share is there before the first of them is drawn. */
export async function withProducts<T>(screens: Promise<T>): Promise<T> {
  const { registerProducts } = await import('../registerProducts.ts');
  registerProducts(SarvoCore.I.di);
  return screens;
}
