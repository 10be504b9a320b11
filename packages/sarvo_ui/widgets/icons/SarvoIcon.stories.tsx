/*
 * Shows the whole icon set in one wrapping grid, each icon above its name.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';
import { spacing } from '../../themes/layout.ts';
import { SarvoText } from '../text/SarvoText.tsx';
import { SarvoIcon } from './SarvoIcon.tsx';
import { type SarvoIconName, SarvoIcons } from './SarvoIcons.ts';

const meta = { title: 'Kit/Icons' } satisfies Meta;
export default meta;

/**
 * The names come from `SarvoIcons` itself, so a new icon appears here without a change. Spaces
 * replace the underscores so that long names can wrap within 72.
 */
export const All: StoryObj = {
  render: () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s }}>
      {(Object.keys(SarvoIcons) as SarvoIconName[]).map((name) => (
        <View key={name} style={{ width: 72, alignItems: 'center' }}>
          <SarvoIcon name={name} size={32} />
          <SarvoText.caption2 textAlign="center">{name.replaceAll('_', ' ')}</SarvoText.caption2>
        </View>
      ))}
    </View>
  ),
};
