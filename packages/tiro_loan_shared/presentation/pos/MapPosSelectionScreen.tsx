/*
 * Shows the given shops as markers on a map and lets the customer pick one. Opening the screen has
 * MapCentreCubit look for a centre, and the map is drawn only once there is one. Tapping a marker
 * brings up the shop's card and a button, which closes with the shop alone or, for a visit, has a
 * time booked first and closes with both.
 */
import { KubGoogleMap } from 'kub_map';
import { ILocationService } from 'kub_platform';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { useEntry, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, PageColumn, spacing } from 'sarvo_ui';
import { ProgressContainer, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { MapCentreCubit } from '../../application/pos/MapCentreCubit.ts';
import type { Pos } from '../../domain/pos/Pos.ts';
import { type MapPosSelectionArguments, PosScreens } from '../../domain/pos/PosScreens.ts';
import { sharedLoanEvents } from '../../infrastructure/sharedLoanEvents.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { PosItem } from './PosItem.tsx';

/**
 * The limits for the map's zoom, the smaller one first.
 */
const zoomedOutAndIn = [10, 20] as const;

/** The customer chooses a shop on the map. */
export function MapPosSelectionScreen({ posList, isNearby, visit }: MapPosSelectionArguments) {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroLoanShared);
  const { close } = useEntry();
  const tracking = useTracking(sharedLoanEvents);
  const map = useOwnBloc(() => new MapCentreCubit(di.get(ILocationService), posList, isNearby));
  const { centre } = useBloc(map);
  const [selected, setSelected] = useState<Pos>();
  useOnOpened(() => {
    tracking.trackScreen('loan_origination_pos_selection_map');
    // Not awaited: the answer arrives through the cubit's state, and the screen shows progress
    // while centre is undefined.
    void map.find();
  });

  const select = async (pos: Pos) => {
    tracking.track('posOnMapClick');
    // Without a visit there is nothing to book, so the shop is the whole result.
    if (!visit) return close({ pos });
    const dateTime = await navigator.pushTyped(PosScreens.BookAppointmentScreen, {
      arguments: { pos, visit },
    });
    // Coming back from the booking without a time leaves the map open, with the shop still
    // selected.
    if (dateTime) close({ pos, dateTime });
  };
  // A shop without a position gives an empty array, which flatMap drops: three shops, one of them
  // without a position, make two markers. Such a shop can't be chosen here.
  const markers = posList.flatMap((pos) =>
    pos.position
      ? {
          id: pos.shopCode,
          position: pos.position,
          label: pos.shopName,
          isSelected: pos.shopCode === selected?.shopCode,
          // This only marks the shop. The choice is made with the button at the bottom, which is
          // there only while a shop is selected.
          onTap: () => setSelected(pos),
        }
      : [],
  );
  return (
    <SarvoScaffold
      isFullBleed
      appBar={<SarvoAppBar title={l10n.map} />}
      body={
        <ProgressContainer isLoading={centre === undefined} keepContentVisible={false}>
          {centre && <KubGoogleMap target={centre} markers={markers} minMaxZoom={zoomedOutAndIn} />}
          {selected && (
            <View style={styles.selected}>
              <PageColumn>
                <PosItem pos={selected} />
              </PageColumn>
            </View>
          )}
        </ProgressContainer>
      }
      bottomNavigationBar={
        selected && <FooterButton text={l10n.select} onPressed={() => void select(selected)} />
      }
    />
  );
}

/**
 * Positioned absolutely, so that the card lies over the lower part of the map and takes no height
 * from it.
 */
const styles = StyleSheet.create({
  selected: { position: 'absolute', left: 0, right: 0, bottom: spacing.s },
});
