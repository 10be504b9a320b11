/*
 * Lists the customer's pending actions as cards or plain rows and reports views, taps and going
 * back to analytics. On opening, the given items go to the bloc; from then on the rows are drawn
 * from the bloc's state and not from the props. A tap is tracked first and then sent to the bloc
 * as an open event. Without items, the bloc's status decides between loading, an error with a
 * retry, and the empty message.
 */
import './pictures.ts';
import { useEffectEvent, useLayoutEffect } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useDependency, useOnOpened, useOnTurnedBack } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { type PendingActionModel, SarvoTrackingServiceToken } from 'sarvo_shared_core';
import {
  asImage,
  DefaultListItemRow,
  FirstShown,
  ListDivider,
  radius,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import {
  AdvancedRetryContainer,
  EmptyStateRow,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
} from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import type { PendingActionsScreenArguments } from 'tiro_domain';
import { PendingActionsBlocToken } from '../../application/pendingActions/PendingActionsBloc.ts';
import { PendingActionsEvent } from '../../application/pendingActions/PendingActionsState.ts';
import { L10nSarvoShared } from '../../l10n/L10nSarvoShared.ts';
import { applicationCodeOf, picturesOf, shortTextOf, titleOf } from './kinds.ts';
import { PendingActionItem } from './PendingActionItem.tsx';
import { PendingActionsTracking } from './PendingActionsTracking.ts';

/**
 * Both arguments may be left out: the rows are then cards, and the bloc's init event carries
 * undefined.
 */
export function PendingActionsScreen({
  items: given,
  listLayout = false,
}: Partial<PendingActionsScreenArguments>) {
  const l10n = useL10n(L10nSarvoShared);
  const { pendingActions } = useL10n(L10nSarvoUiComponents);
  const { backgroundGrey } = useColorTheme();
  const bloc = useDependency(PendingActionsBlocToken);
  const { status, items } = useBloc(bloc);
  // Made anew on each render, which does no harm as it keeps no state between calls, and its
  // titles thus follow the current texts.
  const tracking = new PendingActionsTracking(useDependency(SarvoTrackingServiceToken), (action) =>
    titleOf(action, l10n),
  );
  useOnOpened(() => bloc.add(PendingActionsEvent.init(given)));
  useOnTurnedBack(() => tracking.trackBack());
  // Items win over the status: while there are some, the list stays on screen whatever loading
  // reports.
  const isShown = items.length > 0;
  // An effect event reads the latest items without being a dependency. The list is therefore
  // reported when it goes from empty to filled, and not again when it grows from 2 items to 3.
  const trackList = useEffectEvent(() => tracking.trackList(items));
  // Before its rows tell of themselves.
  useLayoutEffect(() => {
    if (isShown) trackList();
  }, [isShown]);

  // Tracking comes first, so the click is sent before anything that opening the action leads to.
  // `true` says the tap was made on the full list, which adds one more event for a signature.
  const open = (item: PendingActionModel) => {
    tracking.trackTap(item, true);
    bloc.add(PendingActionsEvent.open(item));
  };
  // Both components take the same props and are declared outside this function. Declared inside,
  // they would be new types on each render, and React would mount all visible rows again.
  const Row = listLayout ? PendingActionListItem : PendingActionRow;
  // The ids serve as keys, so they have to be unique within the list. `trackRow` is told nothing
  // about its row: each one reports the same event.
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={pendingActions} testID="__pendingActionsScreenAppBar__" />}
      backgroundColor={listLayout ? undefined : backgroundGrey}
      testID="__pendingActionsScreen__"
      body={
        isShown ? (
          <StickyFooterShadow
            list={
              <FlatList
                data={items}
                keyExtractor={({ id }) => id}
                ItemSeparatorComponent={listLayout ? ListDivider : undefined}
                renderItem={({ item }) => (
                  <FirstShown onShown={() => tracking.trackRow()}>
                    <Row item={item} onTap={() => open(item)} />
                  </FirstShown>
                )}
              />
            }
          />
        ) : (
          <AdvancedRetryContainer
            isLoading={status === 'isLoading'}
            isError={status === 'isUnexpectedError'}
            onRetry={() => bloc.add(PendingActionsEvent.load())}
            screenName="my_pending_action"
          >
            <View style={styles.centre}>
              <EmptyStateRow />
            </View>
          </AdvancedRetryContainer>
        )
      }
    />
  );
}

/**
 * The list has already bound the action to `onTap`, so a row calls it without arguments.
 */
interface RowProps {
  readonly item: PendingActionModel;
  readonly onTap: () => void;
}

function PendingActionRow({ item, onTap }: RowProps) {
  const { white } = useColorTheme();
  return (
    <Pressable role="button" onPress={onTap} style={[styles.card, { backgroundColor: white }]}>
      <PendingActionItem item={item} />
    </Pressable>
  );
}

/**
 * Has room for one main text, so it uses the short one. Unlike the full item, it shows the loan
 * number for any type whose metadata has a code.
 */
function PendingActionListItem({ item, onTap }: RowProps) {
  const l10n = useL10n(L10nSarvoShared);
  // When undefined, `code &&` passes undefined on, and the row gets no subtitle.
  const code = applicationCodeOf(item);
  return (
    <DefaultListItemRow
      title={shortTextOf(item, l10n)}
      subtitle={code && `${l10n.loanNumber}: ${code}`}
      icon={asImage(picturesOf(item).list, { width: 32, height: 32 })}
      onTap={onTap}
    />
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, justifyContent: 'center' },
  card: { marginTop: spacing.m, marginHorizontal: spacing.m, borderRadius: radius.m, overflow: 'hidden' },
});
