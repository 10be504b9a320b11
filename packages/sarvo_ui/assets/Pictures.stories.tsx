/*
 * Shows the kit's drawn pictures in Storybook: every motif by itself, then samples of badges,
 * ground, grey and the mascot's moods. The markup is put together by picture() and mascot() and
 * drawn by SvgPicture, in rows that wrap.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { spacing } from '../themes/layout.ts';
import { SvgPicture } from '../widgets/images/SvgPicture';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { mascot } from './mascot.ts';
import { type Motif, motifs } from './motifs.ts';
import { picture } from './picture.ts';

const meta = { title: 'Kit/Pictures' } satisfies Meta;
export default meta;

function Grid({ children }: { readonly children: ReactNode }) {
  return <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s }}>{children}</View>;
}

/**
 * Walks the keys of `motifs`, so a new drawing turns up here without a change to the story. The
 * cast is needed because Object.keys gives plain strings.
 */
export const Motifs: StoryObj = {
  render: () => (
    <Grid>
      {(Object.keys(motifs) as Motif[]).map((motif) => (
        <View key={motif} style={{ alignItems: 'center' }}>
          <SvgPicture markup={picture(motif)} width={64} height={64} fit="contain" />
          <SarvoText.caption2>{motif}</SarvoText.caption2>
        </View>
      ))}
    </Grid>
  ),
};

/**
 * Made once, when the module loads. The keys serve as React keys and as the labels of the
 * pictures.
 */
const variants = {
  ground: picture('card', { hasGround: true }),
  add: picture('document', { badge: 'add' }),
  alert: picture('card', { badge: 'alert' }),
  check: picture('contract', { badge: 'check' }),
  cross: picture('calendar', { badge: 'cross', hasGround: true }),
  grey: picture('wallet', { isGrey: true }),
};

/**
 * What a sample leaves out falls back to the defaults: `happy` names no mood because that is the
 * default one, and holding something brings the arms forward.
 */
const mascots = {
  sad: mascot({ mood: 'sad' }),
  unsure: mascot({ mood: 'unsure', holding: 'search' }),
  calm: mascot({ mood: 'calm' }),
  happy: mascot({ holding: 'card' }),
  delighted: mascot({ mood: 'delighted', arms: 'up' }),
  grey: mascot({ isGrey: true }),
};

export const Variants: StoryObj = {
  render: () => (
    <>
      {[variants, mascots].map((pictures, row) => (
        <Grid key={String(row)}>
          {Object.entries(pictures).map(([name, markup]) => (
            <SvgPicture key={name} markup={markup} width={96} height={96} fit="contain" label={name} />
          ))}
        </Grid>
      ))}
    </>
  ),
};
