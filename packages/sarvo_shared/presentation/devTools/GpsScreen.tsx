/*
 * Lets a tester replace the phone's position with a typed or preset one, clear it again, and
 * choose whether the real position is used. The typed texts live in the screen's own state, apart
 * from the bloc's position, so half-written numbers never reach the bloc. Buttons and checkbox
 * send events to a bloc built on the location repository, and the states it reports are written
 * back into the fields.
 */
import { ILocationRepository } from 'kub_platform';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useDependency, useOnOpened, useOwnBloc } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  InputDropdown,
  InputText,
  PrimaryButton,
  SarvoCheckbox,
  SarvoProgressIndicator,
  SarvoText,
  SecondaryButton,
  spacing,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { GpsBloc, GpsEvent, type GpsState } from '../../application/GpsBloc.ts';
import { L10nSarvoShared } from '../../l10n/L10nSarvoShared.ts';

/**
 * The names serve both as labels and as values of the dropdown, so they must be unique. Latitude
 * comes first in each pair.
 */
const presets: Readonly<Record<string, readonly [latitude: number, longitude: number] | undefined>> = {
  None: undefined,
  'QZI Europe': [48.208174, 16.373819],
  'Test salesroom': [48.185, 16.412],
  'QZ India New Delhi': [28.613939, 77.209023],
  'QZ Vietnam Ho Chi Minh': [10.776889, 106.700806],
  'QZ Philipines Manila': [14.599512, 120.984222],
  'QZ Indonesia Jakarta': [-6.208763, 106.845599],
};

/** A position that is not set reads "null". */
const textsOf = ({ latitude, longitude }: GpsState) =>
  [String(latitude ?? null), String(longitude ?? null)] as const;

export function GpsScreen() {
  const l10n = useL10n(L10nSarvoShared);
  const repository = useDependency(ILocationRepository);
  const bloc = useOwnBloc(() => new GpsBloc(repository));
  const state = useBloc(bloc);
  // The bloc's state fills the fields on the first render only; later states arrive through the
  // listener below.
  const [[latitude, longitude], setTyped] = useState(textsOf(state));
  const [preset, setPreset] = useState('None');
  useOnOpened(() => bloc.add(GpsEvent.initEvent()));
  // A reported state replaces both texts, including anything typed but not yet set.
  useBlocListener(bloc, (_, next) => setTyped(textsOf(next)));

  // Fills the fields without sending anything; the position takes effect with "Set location".
  // "None" has no pair, so both fields become empty and that button is disabled.
  const choose = (name: string) => {
    setPreset(name);
    const [lat, lng] = presets[name] ?? [];
    setTyped([String(lat ?? ''), String(lng ?? '')]);
  };
  // Number('') would be 0, a valid coordinate, so blank text is turned into NaN by hand. "10.5"
  // gives 10.5, while "east" and the "null" of an unset position give NaN.
  const position = [latitude, longitude].map((text) => (text.trim() === '' ? Number.NaN : Number(text)));
  // There are two entries, so the defaults satisfy the type and do not stand in for bad input: NaN
  // passes through them.
  const [lat = 0, lng = 0] = position;
  // Without a handler the button is disabled, so one unreadable coordinate is enough to block
  // setting both.
  const set = position.some(Number.isNaN) ? undefined : () => bloc.add(GpsEvent.setFakeLocation(lat, lng));

  const form = (
    <StickyFooterShadow
      content={
        <View style={styles.form}>
          <InputText
            label="Latitude"
            initValue={latitude}
            onChanged={(text) => setTyped([text, longitude])}
            keyboardType="numbers-and-punctuation"
          />
          <InputText
            label="Longitude"
            initValue={longitude}
            onChanged={(text) => setTyped([latitude, text])}
            keyboardType="numbers-and-punctuation"
          />
          <InputDropdown
            label="Presets"
            items={Object.keys(presets).map((name) => ({ value: name, child: name }))}
            value={preset}
            onChanged={choose}
          />
          <VerticalButtonsLayout
            primaryButton={<PrimaryButton text="Set location" onPressed={set} />}
            secondaryButton={
              <SecondaryButton
                text="Clean & Set to default"
                onPressed={() => bloc.add(GpsEvent.cleanFakeLocation())}
              />
            }
          />
          <View style={styles.choice}>
            <SarvoCheckbox
              aria-label={l10n.useRealGps}
              value={state.realLocation}
              onChanged={(value) => bloc.add(GpsEvent.useRealLocation(value))}
            />
            <SarvoText.body2>{l10n.useRealGps}</SarvoText.body2>
          </View>
        </View>
      }
    />
  );
  // The typed texts and the preset are held above the form, so they are not lost when the progress
  // indicator takes its place.
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.gps} />}
      body={state.loading ? <SarvoProgressIndicator /> : form}
    />
  );
}

const styles = StyleSheet.create({
  form: { padding: spacing.m, gap: spacing.m },
  choice: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
});
