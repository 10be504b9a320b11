/*
 * An icon button that opens a bottom sheet with a single entry, to add a referral code or to
 * remove the present one. The new code is only reported through `onChanged`; the parent stores it
 * and passes it back as `code`.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoIconButton, showSarvoBottomSheet, useColorTheme, useControlNames } from 'sarvo_ui';
import { MenuListView } from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

interface ReferralCodeMenuProps {
  /** Without one, the menu offers to add it. */
  readonly code: string | undefined;
  readonly onChanged: (code: string) => void;
}

/** Adds or removes the code of the employee who advises the customer. */
export function ReferralCodeMenu({ code, onChanged }: ReferralCodeMenuProps) {
  const l10n = useL10n(L10nTiroLoanShared);
  const { more } = useControlNames();
  const { primary } = useColorTheme();
  const navigator = useNavigator();
  const open = async () => {
    const isChosen = await showSarvoBottomSheet<true>(
      navigator,
      ({ close }) => (
        <MenuListView
          items={[
            {
              title: code
                ? l10n.accountVerificationReferralCodeRemove
                : l10n.accountVerificationReferralCodeAdd,
              onTap: () => close(true),
              testID: `__referralCodePopupMenuButton-${code ? 'remove' : 'add'}__`,
            },
          ]}
          scrollable={false}
        />
      ),
      { label: more },
    );
    // Closing the sheet without tapping the entry changes nothing.
    if (!isChosen) return;
    // Removing needs no further screen and gives an empty string; adding waits for the code from
    // `ReferralCodeScreen`.
    const next = code ? '' : await navigator.pushTyped(Screens.ReferralCodeScreen);
    // Compared with `undefined` and not tested for truth, because '' has to get through as a
    // removal. A screen left without a result gives `undefined`, and the code stays.
    if (next !== undefined) onChanged(next);
  };
  return (
    <SarvoIconButton
      icon="ellipsis_horizontal_solid"
      color={primary}
      label={more}
      onPressed={() => void open()}
      testID="__referralCodePopupMenuButton__"
    />
  );
}
