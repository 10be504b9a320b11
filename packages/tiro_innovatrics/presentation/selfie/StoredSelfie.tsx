/*
 * Shows the selfie stored under a uuid in a square of the given size, with a drawing in its place
 * while there is none. The hook fetches it, keeps a copy on the device and deletes that copy when
 * the component goes or the uuid changes.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { deletePicture, keepPicture, Photo } from 'sarvo_camera/parts';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { selfieRepository } from '../../infrastructure/selfie/selfieRepository.ts';
import { L10nTiroInnovatrics } from '../../l10n/L10nTiroInnovatrics.ts';
import { drawn } from '../shared/pictures.ts';

interface StoredSelfieProps {
  readonly uuid: string;
  readonly size: number;
}

/** The back-end's picture. Until it is here, and where it can't be had, anybody's stands for it. */
export function StoredSelfie({ uuid, size }: StoredSelfieProps) {
  const { selfie } = useL10n(L10nTiroInnovatrics);
  const picture = useStoredPicture(uuid);
  return (
    <View style={[styles.frame, { width: size, height: size }]}>
      {picture === undefined ? drawn('selfie', size) : <Photo picture={picture} label={selfie} />}
    </View>
  );
}

/** Where it lies. It leaves the device with whoever shows it. */
function useStoredPicture(uuid: string): string | undefined {
  const { di } = useSarvoCore();
  const [picture, setPicture] = useState<string>();
  useEffect(() => {
    // The promise itself is kept, because the cleanup needs its result even if that comes later. A
    // failed fetch gives undefined, and the drawing stays.
    const place = selfieRepository(di)
      .getPicture(uuid)
      .then((found) => (found.isOk() ? keepPicture(found.value) : undefined));
    let isShown = true;
    void place.then((it) => isShown && setPicture(it));
    // A picture that arrives after the component has gone is not shown, but it is still deleted
    // here.
    return () => {
      isShown = false;
      void place.then((it) => (it === undefined ? undefined : deletePicture(it)));
    };
  }, [di, uuid]);
  return picture;
}

const styles = StyleSheet.create({ frame: { overflow: 'hidden' } });
