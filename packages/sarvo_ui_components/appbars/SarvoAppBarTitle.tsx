/*
 * Shows the title as a level 1 heading, coloured to suit the bar's background, or a search bar
 * with that heading kept beside it in a clipped one-pixel box. It also reports through
 * `BarTitleContext` whether the title has any words.
 */
import { type ReactElement, useContext, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Color, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { BarTitleContext } from '../scaffold/BarTitleContext.ts';

interface SarvoAppBarTitleProps {
  readonly noLeading: boolean;
  readonly title: string;
  readonly backgroundColor?: Color | undefined;
  /** Takes the title's place. Screen readers and the browser's tab still have it. */
  readonly searchBar?: ReactElement | undefined;
}

export function SarvoAppBarTitle({ noLeading, title, backgroundColor, searchBar }: SarvoAppBarTitleProps) {
  const { white, textBrand, textInverse } = useColorTheme();
  const reportTitle = useContext(BarTitleContext);
  const isThere = title !== '';
  // Depends on whether there is a title, not on its words, so going from one title to another
  // reports nothing new. Whatever `reportTitle` returns becomes the effect's cleanup.
  useLayoutEffect(() => reportTitle(isThere), [reportTitle, isThere]);
  // No colour and an explicit white count alike and give brand-coloured text; any other background
  // gives inverse text.
  const isWhite = backgroundColor === undefined || backgroundColor === white;
  // A heading without words would still be read out.
  const heading = isThere && (
    <SarvoText.subtitle1 role="heading" aria-level={1} color={isWhite ? textBrand : textInverse}>
      {title}
    </SarvoText.subtitle1>
  );
  if (!searchBar) return heading || null;
  return (
    <View style={noLeading && styles.searchBar}>
      <View style={styles.unseen}>{heading}</View>
      {searchBar}
    </View>
  );
}

const styles = StyleSheet.create({
  searchBar: { paddingLeft: spacing.s },
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden' },
});
