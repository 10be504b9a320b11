/*
 * Renders the document choice, the instruction, the preview and the unsent screen with fixed props
 * and handlers that do nothing. The stories of the choice go through kinds, which builds the
 * loaded content for them.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { mascot } from 'sarvo_ui';
import type { LoadedContent } from 'sarvo_ui_components';
import type { DocumentTypeModel } from '../../domain/cards/CardReading.ts';
import { CardInstruction } from './CardInstruction.tsx';
import { CardPreview } from './CardPreview.tsx';
import { CardSelectionView } from './CardSelectionView.tsx';
import { UnsentCard } from './UnsentCard.tsx';

const meta = { title: 'Screens/Identity card', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
/**
 * The name doubles as documentType, which is the key of a tile and so has to differ between the
 * two.
 */
const documents = ['Căn cước công dân', 'Hộ chiếu'].map((documentName) => ({
  documentName,
  documentType: documentName,
}));

/**
 * The given types are spread last and win over the idle defaults: { isLoading: true } gives
 * loading content without value or error.
 */
const kinds = (types: Partial<LoadedContent<DocumentTypeModel>>, isBypassed = false): StoryObj => ({
  render: () => (
    <CardSelectionView
      types={{ value: undefined, isLoading: false, isError: false, reload: act, ...types }}
      isBypassed={isBypassed}
      onSelected={act}
    />
  ),
});

export const Kinds = kinds({ value: { documents } });
export const KindsOnTheirWay = kinds({ isLoading: true });
export const NoKinds = kinds({ isError: true });
/**
 * The same content as KindsOnTheirWay, but bypassed, so the waiting screen comes in place of
 * LoadedView.
 */
export const NoChoice = kinds({ isLoading: true }, true);
export const Instruction: StoryObj = {
  render: () => <CardInstruction document={undefined} onContinue={act} />,
};
/**
 * The picture is percent-encoded because a bare # would end the data in such a URI.
 */
export const Taken: StoryObj = {
  render: () => (
    <CardPreview
      side="front"
      picture={`data:image/svg+xml,${encodeURIComponent(mascot())}`}
      onConfirm={act}
      onRetake={act}
    />
  ),
};
export const Unsent: StoryObj = { render: () => <UnsentCard isOffline onRetry={act} onRetake={act} /> };
export const Unread: StoryObj = {
  render: () => <UnsentCard isOffline={false} onRetry={act} onRetake={act} />,
};
