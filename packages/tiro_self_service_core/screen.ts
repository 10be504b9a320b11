import { SarvoCore, type ScreenBuilder } from 'sarvo_core';
import { registerProducts } from './registerProducts.ts';

/** A screen about a product: what all of them share is there before it is drawn. */
export const screen =
  <A>(draw: (screenArguments: A) => ReturnType<ScreenBuilder>): ScreenBuilder =>
  (screenArguments) => {
    registerProducts(SarvoCore.I.di);
    return draw(screenArguments as A);
  };
