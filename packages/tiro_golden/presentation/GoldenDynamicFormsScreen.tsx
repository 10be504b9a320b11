/*
 * Draws a bare scaffold whose app bar title says that this is not supported.
 */
import { useL10n } from 'sarvo_l10n';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { L10nTiroGolden } from '../l10n/L10nTiroGolden.ts';

export function GoldenDynamicFormsScreen() {
  const { notSupported } = useL10n(L10nTiroGolden);
  return <SarvoScaffold appBar={<SarvoAppBar title={notSupported} />} />;
}
