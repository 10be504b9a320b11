import './pictures.ts';
import type { UserSecondIdType } from 'identityapi/common';
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { AssetSvgImage, OptionItem, spacing, WrapGrid } from 'sarvo_ui';
import type { TypedSecondId } from '../../domain/secondId/secondIdRules.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { secondIdLabels } from './secondIdLabels.ts';

type Kind = TypedSecondId | 'none';

export interface SecondIdOptionsProps {
  readonly kinds: readonly Kind[];
  readonly selected: UserSecondIdType | undefined;
  readonly onSelected: (kind: Kind) => void;
}

/** What the customer may prove who they are by, as pictures. One kind is no choice and shows none. */
export function SecondIdOptions({ kinds, selected, onSelected }: SecondIdOptionsProps) {
  const l10n = useL10n(L10nTiroAuth);
  if (kinds.length < 2) return null;
  const labels = secondIdLabels(l10n);
  return (
    <View role="radiogroup" style={{ paddingBottom: spacing.l }}>
      <WrapGrid>
        {kinds.map((kind) => (
          <OptionItem
            key={kind}
            label={labels[kind]}
            image={<AssetSvgImage package="tiro_auth" name={`assets/svg/second_id/${kind}.svg`} width={48} />}
            isSelected={kind === selected}
            onTap={() => onSelected(kind)}
          />
        ))}
      </WrapGrid>
    </View>
  );
}
