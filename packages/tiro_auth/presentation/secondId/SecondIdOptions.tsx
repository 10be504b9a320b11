import './pictures.ts';
import { View } from 'react-native';
import { capitalizeFirstLetter } from 'sarvo_shared_core';
import { AssetSvgImage, OptionItem, spacing, WrapGrid } from 'sarvo_ui';

export interface SecondIdOptionsProps<K extends string> {
  /** Stands above, and names the choice for screen readers. */
  readonly heading: string;
  readonly kinds: readonly K[];
  readonly labels: Readonly<Record<K, string>>;
  readonly selected: string | undefined;
  readonly onSelected: (kind: K) => void;
}

/** What the customer may prove who they are by, as pictures. One kind is no choice and shows none. */
export function SecondIdOptions<K extends string>(props: SecondIdOptionsProps<K>) {
  const { heading, kinds, labels, selected, onSelected } = props;
  if (kinds.length < 2) return null;
  return (
    <View role="radiogroup" aria-label={heading} style={{ paddingBottom: spacing.l }}>
      <WrapGrid>
        {kinds.map((kind) => (
          <OptionItem
            key={kind}
            itemKey={`__secondIdOption${capitalizeFirstLetter(kind)}__`}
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
