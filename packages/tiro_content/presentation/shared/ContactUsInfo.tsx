/*
 * Offers the contact screen at the end of a help page, with the texts and the navigation fixed
 * here and only the tracking left to the page.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { Screens } from 'tiro_domain';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { MoreHelp } from './MoreHelp.tsx';

/** Ends the pages of the help centre. */
export function ContactUsInfo({ onTap }: { readonly onTap: () => void }) {
  const l10n = useL10n(L10nTiroContent);
  const navigator = useNavigator();
  const open = () => {
    // Runs first, so the tap is reported before the new screen opens.
    onTap();
    void navigator.pushTyped(Screens.ContactUsScreen);
  };
  return (
    <MoreHelp
      title={l10n.helpCenterContactTitle}
      subtitle={l10n.helpCenterContactSubtitle}
      button={l10n.menuContactUs}
      onPressed={open}
      testID="__helpCenterContactUsBtn__"
    />
  );
}
