/*
 * Collects an area, from region down to ward, and closes with it. Each level is filled by the
 * address search on a screen of its own, and a change of one level drops those below it. Edits
 * stay in local state until they are applied. The caller gets the address, the word 'reset', or
 * nothing if the customer just closes the screen, and has to tell the three apart.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import {
  HorizontalButtonsLayout,
  InputText,
  MainHeading,
  PrimaryButton,
  SecondaryButton,
  showSarvoToast,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { type AddressModel, type AddressType, Screens } from 'tiro_domain';
import type { FilterPosArguments } from '../../domain/pos/PosScreens.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

/**
 * Follows the keys of AddressModel, so a key added there makes the table of fields fail to compile
 * until it has an entry.
 */
type Level = keyof AddressModel;

interface LevelField {
  readonly label: 'filterRegion' | 'filterDistrict' | 'filterWard';
  /** Of the screen on which the place is searched for. */
  readonly title: 'region' | 'district' | 'ward';
  /**
   * What the search is told to look for. It differs from the level in one case: a ward is searched
   * for as a town.
   */
  readonly addressType: AddressType;
  /** What has to be known first. */
  readonly parent?: Level;
  readonly testID: string;
}

/**
 * The parents form a chain: a ward needs a district, and a district needs a region.
 */
const fields: Readonly<Record<Level, LevelField>> = {
  region: {
    label: 'filterRegion',
    title: 'region',
    addressType: 'region',
    testID: '__filter_province__',
  },
  district: {
    label: 'filterDistrict',
    title: 'district',
    addressType: 'district',
    parent: 'region',
    testID: '__filter_district__',
  },
  ward: {
    label: 'filterWard',
    title: 'ward',
    addressType: 'town',
    parent: 'district',
    testID: '__filter_ward__',
  },
};

/** With the place, and without those that were chosen inside of another one. */
function withPlace(
  { region, district }: AddressModel,
  level: Level,
  place: AddressModel[Level],
): AddressModel {
  // With all three levels set, a new region leaves { region } alone, a new district keeps the
  // region and drops the ward, and a new ward keeps both above it.
  if (level === 'region') return { region: place };
  return level === 'district' ? { region, district: place } : { region, district, ward: place };
}

/** The customer says in which area to look for shops. */
export function FilterPosScreen({ address: initial = {}, appointmentType }: FilterPosArguments) {
  const l10n = useL10n(L10nTiroLoanShared);
  const navigator = useNavigator();
  const { close } = useEntry();
  const hasWard = useFeatureFlag('us_92078_filter_pos_ward');
  // Starts from the filter that was handed in, or from an empty address if there was none.
  const [address, setAddress] = useState<AddressModel>(initial);
  const levels: readonly Level[] = hasWard ? ['region', 'district', 'ward'] : ['region', 'district'];

  const choose = async (level: Level) => {
    const { title, addressType, parent } = fields[level];
    // A tap is ignored while the level above has no code. With only a region chosen, the district
    // opens but the ward does not.
    if (parent && !address[parent]?.code) return;
    const found = await navigator.pushTyped(Screens.AddressSearch, {
      arguments: { title: l10n[title], addressType, address },
    });
    // A search that was left without a result changes nothing.
    if (found) setAddress(withPlace(address, level, found.place));
  };
  // Both outcomes show a toast and then close. The removal is told by a word, since closing
  // without a value already means that the filter was left alone.
  const finish = (result: AddressModel | 'reset') => {
    const message = result === 'reset' ? l10n.alertFilterRemoved : l10n.alertFilterApplied;
    showSarvoToast({ isSuccess: true, message });
    close(result);
  };
  // Apply has no handler until there is a region, so an empty address can't be applied; the levels
  // below are optional. Reset can be pressed at any time.
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.filterStores} leading="close" onClose={() => close()} />}
      body={
        <StickyFooterShadow
          content={
            <View>
              <MainHeading
                title={l10n.filterTitle}
                subtitle={appointmentType === 'twoWheeler' ? l10n.filterSubtitleTw : l10n.filterSubtitle}
              />
              {levels.map((level) => (
                <InputText
                  key={level}
                  isReadOnly
                  label={l10n[fields[level].label]}
                  initValue={address[level]?.value}
                  onTap={() => void choose(level)}
                  testID={fields[level].testID}
                />
              ))}
            </View>
          }
          footer={
            <HorizontalButtonsLayout
              secondaryButton={
                <SecondaryButton
                  text={l10n.reset}
                  onPressed={() => finish('reset')}
                  testID="__reset_filter__"
                />
              }
              primaryButton={
                <PrimaryButton
                  text={l10n.apply}
                  onPressed={address.region && (() => finish(address))}
                  testID="__apply_filter__"
                />
              }
            />
          }
        />
      }
    />
  );
}
