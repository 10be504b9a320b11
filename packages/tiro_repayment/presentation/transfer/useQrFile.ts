import { SarvoCacheManager, type SharedFile, saveFile, shareFile } from 'kub_platform';
import { Linking } from 'react-native';
import { Submission, useBloc } from 'sarvo_bloc';
import {
  type SarvoNavigator,
  useDependency,
  useEntry,
  useNavigator,
  useOwnBloc,
  whenOnTop,
} from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { imageAcceptHeader, showNotice, showQuestion } from 'sarvo_ui';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { qrFileOf } from './qrFileOf.ts';

/** Saves the picture of a QR code, or hands it over to another app. */
export function useQrFile(url: string) {
  const navigator = useNavigator();
  const logger = useDependency(Logger);
  const { entry } = useEntry();
  const tell = (title: string) => showNotice(navigator, { title, button: L10nTiroRepayment.repaymentClose });
  const handOver = async (use: (file: SharedFile) => Promise<unknown>, failure: string) => {
    try {
      const path = await SarvoCacheManager.shared.getFile(url, imageAcceptHeader);
      // It may have taken long to load: the other app would show it above the lock screen.
      if (!(await whenOnTop(navigator, entry))) return;
      await use({ path, ...qrFileOf(url) });
    } catch (error) {
      logger.e('The QR code could not be handed over', error);
      void tell(failure);
    }
  };
  const handing = useOwnBloc(() => new Submission(handOver));
  const save = async (file: SharedFile) => {
    if (await saveFile(file, () => askForGallery(navigator)))
      void tell(L10nTiroRepayment.repaymentDownloadSuccessfully);
  };
  return {
    isBusy: useBloc(handing, ({ isLoading }) => isLoading),
    save: () => void handing.submit(save, L10nTiroRepayment.repaymentDownloadFail),
    share: () => void handing.submit(shareFile, L10nTiroRepayment.repaymentShareFail),
  };
}

/** Only an iPhone's settings let the app into the gallery again. */
async function askForGallery(navigator: SarvoNavigator): Promise<void> {
  const l10n = L10nTiroRepayment;
  const opensSettings = await showQuestion(navigator, {
    title: l10n.repaymentToHavePermissionToAccessPhotoIos,
    button: l10n.repaymentOpenSettings,
    otherButton: l10n.repaymentClose,
  });
  if (opensSettings) await Linking.openSettings();
}
