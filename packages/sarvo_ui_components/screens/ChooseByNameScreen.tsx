import type { Result } from 'neverthrow';
import { useState } from 'react';
import { useColorTheme } from 'sarvo_ui';
import { SarvoAppBar } from '../appbars/SarvoAppBar.tsx';
import { SearchBar } from '../inputs/search/SearchBar.tsx';
import { LoadedView } from '../loading/LoadedView.tsx';
import { useLoaded } from '../loading/useLoaded.ts';
import { SearchFailed } from '../progress/SearchFailed.tsx';
import { SarvoScaffold } from '../scaffold/SarvoScaffold.tsx';
import { NameList } from './NameList.tsx';

interface ChooseByNameScreenProps<T> {
  readonly title: string;
  readonly hintText: string;
  /** Gives all there is, by name. */
  readonly load: () => PromiseLike<Result<readonly T[], unknown>>;
  /** Keep it outside the component: a new one draws every row anew. */
  readonly nameOf: (item: T) => string;
  readonly onSelect: (item: T) => void;
  /** Hears of each search, and whether it found something. */
  readonly onSearch?: (text: string, isFound: boolean) => void;
  /** Said where nothing has such a name. */
  readonly nothingFound?: string | undefined;
  /** Names the screen in analytics. */
  readonly screenName: string;
  readonly testID?: string;
}

/** The customer finds one of many by its name. */
export function ChooseByNameScreen<T>(props: ChooseByNameScreenProps<T>) {
  const { title, hintText, load, nameOf, onSelect, onSearch, nothingFound, screenName, testID } = props;
  const { grey7 } = useColorTheme();
  const content = useLoaded(load);
  const [wanted, setWanted] = useState('');
  const named = (all: readonly T[], name: string) =>
    all.filter((item) => nameOf(item).toLowerCase().includes(name.toLowerCase()));
  const search = (name: string) => {
    setWanted(name);
    if (name !== '' && content.value) onSearch?.(name, named(content.value, name).length > 0);
  };
  return (
    <SarvoScaffold
      {...(testID && { testID })}
      appBar={<SarvoAppBar title={title} />}
      body={
        <>
          <SearchBar
            hintText={hintText}
            backgroundColor={grey7}
            onSearch={search}
            onClear={() => setWanted('')}
          />
          <LoadedView content={content} screenName={screenName}>
            {(all) => {
              const found = named(all, wanted);
              return found.length > 0 ? (
                <NameList items={found} nameOf={nameOf} onSelect={onSelect} />
              ) : (
                <SearchFailed text={nothingFound} />
              );
            }}
          </LoadedView>
        </>
      }
    />
  );
}
