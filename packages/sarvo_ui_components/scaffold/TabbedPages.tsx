import { type ReactElement, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type TabModel, Tabs } from 'sarvo_ui';

interface TabbedPagesProps {
  readonly pages: readonly (Pick<TabModel, 'title' | 'testID'> & { readonly content: ReactElement })[];
  /** The one that is shown at first. */
  readonly first?: number;
}

/** A screen's pages, under their tabs. Each begins when it is first shown, and is later found as it was left. */
export function TabbedPages({ pages, first = 0 }: TabbedPagesProps) {
  const [selected, setSelected] = useState(first);
  const [begun, setBegun] = useState<readonly number[]>([first]);
  const select = (index: number) => {
    setSelected(index);
    if (!begun.includes(index)) setBegun([...begun, index]);
  };
  return (
    <>
      <Tabs tabs={pages} selectedIndex={selected} onChanged={select} />
      {pages.map(
        ({ title, content }, index) =>
          begun.includes(index) && (
            <View key={title} style={index === selected ? styles.page : styles.hidden}>
              {content}
            </View>
          ),
      )}
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
