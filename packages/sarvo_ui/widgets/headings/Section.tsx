/*
 * Stacks an optional heading and rows on a white ground, with a divider before each row but the
 * first.
 */
import { Children, Fragment, type ReactElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { ListDivider } from '../list/ListDivider.tsx';

interface SectionProps {
  /** A `SectionHeading`. */
  readonly heading?: ReactElement | undefined;
  /**
   * `Children.toArray` drops null, undefined and booleans, so a row left out by a condition leaves
   * no stray divider. A fragment counts as one row.
   */
  readonly children: ReactNode;
}

/** Rows with lines between them, and their heading. */
export function Section({ heading, children }: SectionProps) {
  const { white } = useColorTheme();
  return (
    <View style={{ backgroundColor: white }}>
      {heading}
      {Children.toArray(children).map((row, index) => (
        <Fragment key={String(index)}>
          {index > 0 && <ListDivider />}
          {row}
        </Fragment>
      ))}
    </View>
  );
}
