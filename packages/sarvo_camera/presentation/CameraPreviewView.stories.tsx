/*
 * Shows the view in its document and selfie forms without a camera or a phone; the stories differ
 * only in their args.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { mascot } from 'sarvo_ui';
import { CameraPreviewView } from './CameraPreviewView.tsx';

const meta = {
  title: 'Screens/Camera',
  component: CameraPreviewView,
  parameters: { layout: 'fullscreen' },
  args: {
    document: { title: 'Giấy ủy quyền', face: 'Mặt trước' },
    picture: undefined,
    camera: null,
    onCapture: () => {},
    onRetake: () => {},
    onConfirm: () => {},
  },
} satisfies Meta<typeof CameraPreviewView>;
export default meta;

/**
 * A drawing as a data address, so that the taken states need no file.
 */
const picture = `data:image/svg+xml,${encodeURIComponent(mascot())}`;

/**
 * Without onCapture, this is how the screen looks until the camera is ready.
 */
export const DocumentOpening: StoryObj<typeof meta> = { args: { onCapture: undefined } };
export const DocumentTaken: StoryObj<typeof meta> = { args: { picture } };
export const Selfie: StoryObj<typeof meta> = { args: { document: undefined } };
export const SelfieTaken: StoryObj<typeof meta> = { args: { document: undefined, picture } };
