import { useState } from 'react';
import { View } from 'react-native';
import { useEntry, useNavigator, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoTrackingServiceToken } from 'sarvo_shared_core';
import { PrimaryButton, SecondaryButton, useColorTheme, VerticalButtonsLayout } from 'sarvo_ui';
import {
  FilterGroup,
  type FilterParameter,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
} from 'sarvo_ui_components';
import type { FilterScreenArguments } from '../../domain/SharedScreens.ts';
import { L10nSarvoShared } from '../../l10n/L10nSarvoShared.ts';
import { toDomain, toUi } from './filterMappers.ts';

/** Lets the customer narrow a list of products. */
export function FilterScreen({ filters = [] }: Partial<FilterScreenArguments>) {
  const { backgroundGrey, white } = useColorTheme();
  const l10n = useL10n(L10nSarvoShared);
  // Tracking is optional: where no service is registered this is undefined, and the calls below do
  // nothing.
  const tracking = useSarvoCore().di.getIfRegistered(SarvoTrackingServiceToken);
  const navigator = useNavigator();
  const { close } = useEntry();
  // None until the customer changes something: untouched filters go back as they came.
  const [changed, setChanged] = useState<readonly FilterParameter[]>();

  // Does nothing, and tracks nothing, when there is no screen to go back to. Otherwise it closes
  // without a value, so pending changes are dropped.
  const leave = () => {
    if (!navigator.canPop()) return;
    tracking?.trackClickEvent({ category: 'cross_button_clicked', label: 'filter_deal_product' });
    close();
  };
  // Receives the complete list, not just the filter that was touched. From then on Apply converts
  // every filter in it, so quickFilter becomes false even on those left alone.
  const change = (next: readonly FilterParameter[]) => {
    tracking?.trackAnalyticsEvent({
      action: 'select',
      category: 'user_action_filter',
      label: 'manufacturer',
    });
    setChanged(next);
  };
  // Goes back to the filters as given, not to empty ones: an entry that came selected is selected
  // again. The screen stays open, and Apply is still needed to close with them.
  const clear = () => {
    tracking?.trackClickEvent({ category: 'user_action_filter', label: 'clear_filter' });
    setChanged(undefined);
  };
  return (
    <SarvoScaffold
      testID="__filterScreen__"
      backgroundColor={backgroundGrey}
      appBar={<SarvoAppBar title={l10n.filters} leading="close" onClose={leave} />}
      body={
        <StickyFooterShadow
          content={<FilterGroup filters={changed ?? filters.map(toUi)} onChange={change} />}
          footer={
            <View style={{ backgroundColor: white }}>
              <VerticalButtonsLayout
                primaryButton={
                  <PrimaryButton
                    text={l10n.apply}
                    onPressed={() => close(changed?.map(toDomain) ?? filters)}
                    testID="__filterScreenApplyFiltersButton__"
                  />
                }
                secondaryButton={
                  <SecondaryButton
                    text={l10n.clearFilters}
                    onPressed={clear}
                    testID="__filterScreenClearFiltersButton__"
                  />
                }
              />
            </View>
          }
        />
      }
    />
  );
}
