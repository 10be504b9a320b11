import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { now } from 'sarvo_shared_core';
import { SarvoIconButton } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { goldenEvents } from '../infrastructure/goldenEvents.ts';
import { goldenFooRepository } from '../infrastructure/goldenFooRepository.ts';
import { L10nTiroGolden } from '../l10n/L10nTiroGolden.ts';
import { GoldenFooView } from './GoldenFooView.tsx';
import { GoldenHeader } from './GoldenHeader.tsx';

export function GoldenFooViewScreen() {
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroGolden);
  const { track } = useTracking(goldenEvents);
  const [repository] = useState(() => goldenFooRepository(di));
  const model = useLoaded(repository.getFooModel);
  const edit = () => {
    track('goldenFooEditClick');
    void navigator.pushReplacementTyped(Screens.GoldenFooEditScreen, {
      arguments: { phoneNumber: '0900000000', dateTime: now().add({ days: 10 }), amount: 100 },
    });
  };
  return (
    <SarvoScaffold
      testID="__goldenFooViewScreen__"
      appBar={
        <SarvoAppBar
          title={l10n.goldenFooViewScreenTitle}
          actions={[
            <SarvoIconButton
              key="edit"
              icon="pencil_outline"
              iconSize={24}
              label={l10n.goldenFooEditScreenTitle}
              onPressed={edit}
              testID="__goldenFooViewScreenAppBarItemEdit__"
            />,
          ]}
        />
      }
      body={
        <LoadedView
          content={model}
          screenName="golden_foo_view_screen"
          errorTitle={l10n.goldenLoadingErrorMessageText}
        >
          {(foo) => (
            <ScrollView>
              <GoldenHeader testID="__goldenFooViewScreenHeaderView__" />
              <GoldenFooView model={foo} />
            </ScrollView>
          )}
        </LoadedView>
      }
    />
  );
}
