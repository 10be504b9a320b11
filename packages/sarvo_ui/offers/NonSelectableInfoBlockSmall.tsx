/*
 * Draws a titled block of tiles, each with a picture from an address. Entries without any text are
 * dropped first, and the block, heading included, disappears if none remain.
 */
import { View } from 'react-native';
import { SectionHeading } from '../widgets/headings/SectionHeading.tsx';
import { NetworkSvgImage } from '../widgets/images/NetworkSvgImage';
import { InfoTile } from './InfoTile.tsx';

interface InfoBlockItemData {
  readonly title: string;
  readonly description: string;
  /** Address of an SVG picture. */
  readonly imageUrl: string;
}

interface InfoBlockData {
  readonly title: string;
  readonly data: readonly InfoBlockItemData[];
}

/** A heading and what belongs to it; nothing at all when there is nothing to tell. */
export function NonSelectableInfoBlockSmall({ infoBlock }: { readonly infoBlock: InfoBlockData }) {
  // One of the two texts is enough to keep an entry. A picture alone is not: an entry with only
  // `imageUrl` set is left out.
  const items = infoBlock.data.filter(({ title, description }) => title !== '' || description !== '');
  if (items.length === 0) return null;
  return (
    <View>
      <SectionHeading title={infoBlock.title} />
      {items.map((item, index) => (
        <NetworkSvgListTile key={String(index)} {...item} />
      ))}
    </View>
  );
}

/**
 * Tiles are keyed by position, so after a change of data a tile may be handed another entry.
 * Keying the picture by its address then mounts a new one, and no state of the old picture is
 * carried over.
 */
function NetworkSvgListTile({ imageUrl, title, description }: InfoBlockItemData) {
  const picture = <NetworkSvgImage key={imageUrl} uri={imageUrl} width={36} height={36} fit="contain" />;
  return <InfoTile picture={picture} title={title} description={description} />;
}
