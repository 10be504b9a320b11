import { type ReactElement, useContext, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Color, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { BarTitleContext } from '../scaffold/BarTitleContext.ts';

interface SarvoAppBarTitleProps {
  readonly noLeading: boolean;
  readonly title: string;
  readonly backgroundColor?: Color | undefined;
  /** Stands in for the title. */
  readonly searchBar?: ReactElement | undefined;
}

export function SarvoAppBarTitle({ noLeading, title, backgroundColor, searchBar }: SarvoAppBarTitleProps) {
  const { white, textBrand, textInverse } = useColorTheme();
  const reportTitle = useContext(BarTitleContext);
  const isShown = !searchBar && title !== '';
  useLayoutEffect(() => reportTitle(isShown), [reportTitle, isShown]);
  if (searchBar) return <View style={noLeading && styles.searchBar}>{searchBar}</View>;
  // A heading without words would still be read out.
  if (title === '') return null;
  const isWhite = backgroundColor === undefined || backgroundColor === white;
  return (
    <SarvoText.subtitle1
      role="heading"
      aria-level={1}
      color={isWhite ? textBrand : textInverse}
      overflow="ellipsis"
      maxLines={2}
    >
      {title}
    </SarvoText.subtitle1>
  );
}

const styles = StyleSheet.create({ searchBar: { paddingLeft: spacing.s } });
