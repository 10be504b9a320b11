/*
 * Shows a section with two rows, one leading to the contact screen and one to the help centre. It
 * takes no props: neither row passes on which loan the customer was looking at.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { MenuItemRow, SarvoIcon, Section, SectionHeading, useColorTheme } from 'sarvo_ui';
import { openHelp, Screens } from 'tiro_domain';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';

/** Where customers turn with questions about a loan. */
export function LoanHelp() {
  const l10n = useL10n(L10nTiroSelfService);
  // The whole core is kept, not just its navigator, because `openHelp` takes it.
  const core = useSarvoCore();
  const { primary } = useColorTheme();
  return (
    <Section heading={<SectionHeading title={l10n.helpAndSupport} />}>
      <MenuItemRow
        icon={<SarvoIcon name="call_outline" color={primary} />}
        label={l10n.contactUs}
        onTap={() => void core.navigator.pushTyped(Screens.ContactUsScreen)}
      />
      <MenuItemRow
        icon={<SarvoIcon name="help_circle_outline" color={primary} />}
        label={l10n.helpCenter}
        onTap={() => openHelp(core)}
      />
    </Section>
  );
}
