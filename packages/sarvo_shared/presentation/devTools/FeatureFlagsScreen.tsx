/*
 * Lists feature flags with their cached, start and current values side by side, and narrows the
 * list by a search text. The screen owns a bloc built on the flag overview: opening the screen
 * sends the initialize event, the search bar sends filter events, and the rows come back through
 * the bloc's state. The caption line and the flag rows share the same styles, which keeps the
 * columns aligned.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency, useOnOpened, useOwnBloc } from 'sarvo_core';
import { IFeatureFlagOverview } from 'sarvo_shared_core';
import { ListDivider, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, SearchBar, StickyFooterShadow } from 'sarvo_ui_components';
import {
  FeatureFlagDemoBloc,
  FeatureFlagDemoEvent,
  type FeatureFlagRow,
} from '../../application/FeatureFlagDemoBloc.ts';

export function FeatureFlagsScreen() {
  const flags = useDependency(IFeatureFlagOverview);
  const bloc = useOwnBloc(() => new FeatureFlagDemoBloc(flags));
  const { rows } = useBloc(bloc);
  const { textSecondary } = useColorTheme();
  useOnOpened(() => bloc.add(FeatureFlagDemoEvent.initialize()));
  // Filtering happens in the bloc, not here. Clearing the search sends an empty query, which
  // brings the full list back.
  const filter = (query: string) => bloc.add(FeatureFlagDemoEvent.filter(query));
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={`Feature Flags\ntesting screen with ${flags.cachedFlags.length} flags`} />}
      body={
        <>
          <SearchBar hintText="Search feature flag" onSearch={filter} onClear={() => filter('')} />
          <View style={styles.row}>
            {['flag', 'cached', 'on start', 'current'].map((caption, index) => (
              <SarvoText.caption2
                key={caption}
                color={textSecondary}
                style={index === 0 ? styles.name : styles.value}
              >
                {caption}
              </SarvoText.caption2>
            ))}
          </View>
          <StickyFooterShadow
            testID="__featureFlagsListView__"
            list={
              <FlatList
                data={rows}
                keyExtractor={({ current }) => current.name}
                renderItem={({ item }) => <FlagRow {...item} />}
                ItemSeparatorComponent={ListDivider}
                ListHeaderComponent={<ListEnd text="START" testID="__featureFlagsListViewStart__" />}
                ListFooterComponent={<ListEnd text="END" testID="__featureFlagsListViewEnd__" />}
              />
            }
          />
        </>
      }
    />
  );
}

/** Tells tests, which scroll through the flags, where they stop. */
function ListEnd({ text, testID }: { readonly text: string; readonly testID: string }) {
  return (
    <SarvoText.caption2 textAlign="center" testID={testID}>
      {text}
    </SarvoText.caption2>
  );
}

/**
 * A flag missing from the cache counts as off, whereas one missing from the start values stays
 * undefined. A flag that is on now but known to neither of them reads "false", "not set", "true".
 */
function FlagRow({ cached, onStart, current }: FeatureFlagRow) {
  // Stem of the row's test IDs: for a flag named us_1 the row is __ff_us_1__ and its current value
  // __ff_us_1_value__. Tests depend on these names.
  const key = `__ff_${current.name}`;
  return (
    <View style={styles.row} testID={`${key}__`}>
      <SarvoText.caption2 style={styles.name} testID={`${key}_name__`}>
        {current.name}
      </SarvoText.caption2>
      <FlagValue isOn={cached?.enabled ?? false} testID={`${key}_cached_value__`} />
      <FlagValue isOn={onStart?.enabled} testID={`${key}_appstart_value__`} />
      <FlagValue isOn={current.enabled} testID={`${key}_value__`} />
    </View>
  );
}

/**
 * Undefined is a third state beside on and off, and must not be turned into false on the way here.
 */
interface FlagValueProps {
  readonly isOn: boolean | undefined;
  readonly testID: string;
}

function FlagValue({ isOn, testID }: FlagValueProps) {
  const { textSuccess, textError, textSecondary } = useColorTheme();
  // Undefined would get the error colour here too, so the markup below checks for it before using
  // this one.
  const color = isOn ? textSuccess : textError;
  return (
    <SarvoText.caption2
      color={isOn === undefined ? textSecondary : color}
      style={styles.value}
      testID={testID}
    >
      {isOn === undefined ? 'not set' : String(isOn)}
    </SarvoText.caption2>
  );
}

/**
 * The flex shares add up to 3 + 1 + 1 + 1 = 6, so the name takes half of the width inside the
 * padding and each value a sixth. The minimum width of 0 lets a long name shrink instead of
 * pushing the values aside.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  name: { flex: 3, minWidth: 0 },
  value: { flex: 1, textAlign: 'center' },
});
