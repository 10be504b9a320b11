import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SarvoAppBar } from 'sarvo_ui_components';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';

interface SignatureAppBarProps {
  readonly title: string;
  /** With a menu that leads home. The customer can go on from there later. */
  readonly hasMenu?: boolean;
}

/** The bar of the signature's steps. There is no way back to a step that the customer has left. */
export function SignatureAppBar({ title, hasMenu = false }: SignatureAppBarProps) {
  const { continueLater } = useL10n(L10nTiroLoanSignature);
  const navigator = useNavigator();
  const menu = [{ title: continueLater, onTap: () => void navigator.toMainScreen() }];
  return <SarvoAppBar title={title} leading="none" moreActionsMenuItems={hasMenu ? menu : []} />;
}
