/*
 * Shows the selfie preview, the capture page and the page for refused camera access in Storybook,
 * without a cubit or a camera. Two small factories build most of the stories from a state or from
 * what was seen.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { mascot } from 'sarvo_ui';
import type { SelfieState } from '../../application/selfie/SelfieCubit.ts';
import { CameraAccessDenied } from '../shared/CameraAccessDenied.tsx';
import { FaceCaptureView } from './FaceCaptureView.tsx';
import { SelfiePreview } from './SelfiePreview.tsx';
import type { FaceSeen } from './waitForPortrait.ts';

const meta = { title: 'Screens/Selfie', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
const taken: SelfieState = {
  step: 'preview',
  isProcessing: false,
  picture: `data:image/svg+xml,${encodeURIComponent(mascot())}`,
  quality: 'good',
};

/**
 * The changes are laid over a good selfie. An undefined value counts as a change too, so {
 * picture: undefined } removes the picture while the quality stays 'good'.
 */
const preview = (changes: Partial<SelfieState> = {}): StoryObj => ({
  render: () => (
    <SelfiePreview state={{ ...taken, ...changes }} countryCode="vn" onConfirm={act} onRetake={act} />
  ),
});

export const Good = preview();
export const TooPoor = preview({ quality: 'poor' });
export const OnItsWay = preview({ isProcessing: true });
export const NotLoaded = preview({ picture: undefined });

/**
 * Without isLate, 'noFace' shows the general instruction and no shutter; with it, the specific
 * advice and the button.
 */
const camera = (seen: FaceSeen, isLate = false): StoryObj => ({
  render: () => <FaceCaptureView camera={null} seen={seen} isLate={isLate} onCapture={act} />,
});

export const Portrait = camera('portrait');
export const NoFaceYet = camera('noFace');
export const NoFaceForLong = camera('noFace', true);
export const CameraRefused: StoryObj = { render: () => <CameraAccessDenied onAllowed={act} /> };
