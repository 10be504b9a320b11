import { useNavigator } from 'sarvo_core';
import { LinkButton } from 'sarvo_ui';
import { Screens } from 'tiro_domain';

/** Leads to what the regulator has the lender say. */
export function DisclaimerWidget({ text }: { readonly text: string }) {
  const navigator = useNavigator();
  const open = () =>
    void navigator.pushTyped(Screens.FixedDocumentScreen, {
      arguments: { type: 'rbiDisclaimer', showCloseButton: false },
    });
  return <LinkButton text={text} onPressed={open} />;
}
