/*
 * Offers two ways to get help with a loan, each a menu row that pushes a screen without arguments.
 * Contact is a fixed target, while the second row depends on a feature flag.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { MenuItemRow, SarvoIcon, Section, SectionHeading, useColorTheme } from 'sarvo_ui';
import { SelfServiceScreens } from '../../../domain/screens.ts';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';

/** Where customers turn with questions about a loan. */
export function LoanHelp() {
  const l10n = useL10n(L10nTiroSelfService);
  const navigator = useNavigator();
  const { primary } = useColorTheme();
  // Read with a hook at the top of the component, so the tap uses the value of the latest draw.
  // With the flag off the row leads to the FAQ menu, though its label and icon stay the same.
  const hasHelpCenter = useFeatureFlag('f_19967_help_center');
  const { ContactUsScreen, HelpCenterScreen, FaqMenuScreen } = SelfServiceScreens;
  return (
    <Section heading={<SectionHeading title={l10n.helpAndSupport} />}>
      <MenuItemRow
        icon={<SarvoIcon name="call_outline" color={primary} />}
        label={l10n.contactUs}
        onTap={() => void navigator.pushTyped(ContactUsScreen)}
      />
      <MenuItemRow
        icon={<SarvoIcon name="help_circle_outline" color={primary} />}
        label={l10n.helpCenter}
        onTap={() => void navigator.pushTyped(hasHelpCenter ? HelpCenterScreen : FaqMenuScreen)}
      />
    </Section>
  );
}
