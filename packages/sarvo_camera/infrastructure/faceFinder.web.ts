import type { Detection, FaceDetection, Results } from '@mediapipe/face_detection';
import { inTurn } from 'sarvo_bloc';
import type { IFaceFinder } from '../domain/FaceDetector.ts';
import type { Face } from '../domain/faces.ts';

declare global {
  interface Window {
    FaceDetection?: typeof FaceDetection;
  }
}

/** On the app's own host: the bundler's settings put them there. */
const files = '/build/face_detection/';

/** Of the picture's shorter side. The found part of a face has no hair, ears and chin: the head fills the half. */
const smallestFace = 0.3;

let model: Promise<FaceDetection> | undefined;

/** A model that did not load is asked for again. */
function loadedModel(): Promise<FaceDetection> {
  model ??= load().catch((error) => {
    model = undefined;
    throw error;
  });
  return model;
}

async function load(): Promise<FaceDetection> {
  if (window.FaceDetection === undefined) await addScript(`${files}face_detection.js`);
  if (window.FaceDetection === undefined) throw new Error('The face detection is not there');
  const loaded = new window.FaceDetection({ locateFile: (name) => files + name });
  loaded.setOptions({ model: 'short' });
  await loaded.initialize();
  return loaded;
}

function addScript(address: string): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    script.src = address;
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`${address} did not load`));
    document.head.append(script);
  });
}

/** The model tells its results to one listener. */
const oneByOne = inTurn();

export const faceFinder: IFaceFinder = {
  prepare: async () => void (await loadedModel()),
  async find(picture) {
    const detection = await loadedModel();
    const image = new Image();
    image.src = picture;
    await image.decode();
    const { naturalWidth: width, naturalHeight: height } = image;
    const { detections } = await oneByOne(async () => {
      let results: Results | undefined;
      detection.onResults((found) => {
        results = found;
      });
      await detection.send({ image });
      if (results === undefined) throw new Error('The face detection gave no answer');
      return results;
    });
    const isLarge = ({ boundingBox }: Detection) =>
      boundingBox.width * width >= smallestFace * Math.min(width, height);
    return { width, height, faces: detections.filter(isLarge).map((found) => faceOf(found, width, height)) };
  },
};

/** The third of the points that the model finds is the nose. */
const nose = 2;

function faceOf({ boundingBox, landmarks }: Detection, width: number, height: number): Face {
  const { xCenter, yCenter } = boundingBox;
  return {
    left: (xCenter - boundingBox.width / 2) * width,
    right: (xCenter + boundingBox.width / 2) * width,
    top: (yCenter - boundingBox.height / 2) * height,
    bottom: (yCenter + boundingBox.height / 2) * height,
    hasNose: landmarks[nose] !== undefined,
  };
}
