/*
 * Lets the customer look up a place by name and closes with their choice as the result. What they
 * type becomes the filter, which goes to the places repository with each page that usePaged asks
 * for. PagedView draws the pages, and a tap on a row ends the screen.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ListDivider, SarvoText, spacing, touchSize, useColorTheme } from 'sarvo_ui';
import {
  PagedView,
  SarvoAppBar,
  SarvoScaffold,
  SearchBar,
  SearchFailed,
  usePaged,
} from 'sarvo_ui_components';
import type { AddressSearchArguments, FoundPlace } from 'tiro_domain';
import { type ListedPlace, placesRepository } from '../infrastructure/placesRepository.ts';
import { L10nTiroInnovatrics } from '../l10n/L10nTiroInnovatrics.ts';

/** Fewer letters would find half of the country. */
const shortestFilter = 2;

/** The customer finds a region, a district or a ward by its name. */
export function AddressSearchScreen({ title, addressType, address }: AddressSearchArguments) {
  const { di } = useSarvoCore();
  const l10n = useL10n(L10nTiroInnovatrics);
  const { grey7 } = useColorTheme();
  const { close } = useEntry();
  // A single letter resets the filter just as clearing the bar does, because 1 is less than
  // shortestFilter; two letters go through as typed. Cutting a search back to one letter therefore
  // ends it.
  const [filter, setFilter] = useState('');
  // The filter is given twice: the loader sends it, and usePaged needs it beside the loader
  // because it can't look into a closure.
  const list = usePaged(
    (page) => placesRepository(di).search({ addressType, address, filter, page }),
    filter,
  );
  // Picks out the two fields of a FoundPlace, so that nothing else of the listed row reaches the
  // caller.
  const choose = ({ place, postOffice }: ListedPlace) => close({ place, postOffice } satisfies FoundPlace);
  return (
    <SarvoScaffold
      testID="__address_search__"
      appBar={<SarvoAppBar title={title} />}
      body={
        <>
          <SearchBar
            testID="__idCardAddressSearchbar__"
            hintText={l10n.searchAddressHint.replaceAll('XXX', title)}
            backgroundColor={grey7}
            onSearch={(text) => setFilter(text.length < shortestFilter ? '' : text)}
            onClear={() => setFilter('')}
          />
          <PagedView
            list={list}
            screenName="address_search"
            empty={<SearchFailed />}
            renderItem={(found) => (
              <>
                <Pressable
                  role="button"
                  testID="__idCardAddressDropdownItem__"
                  onPress={() => choose(found)}
                  style={styles.place}
                >
                  <SarvoText.body1>{found.place.value}</SarvoText.body1>
                </Pressable>
                <ListDivider />
              </>
            )}
          />
        </>
      }
    />
  );
}

/**
 * A minimum and not a fixed height, so a name that wraps makes its row taller.
 */
const styles = StyleSheet.create({
  place: { minHeight: touchSize, justifyContent: 'center', padding: spacing.m },
});
