import { deviceData } from 'kub_platform';

/** Android hands over the next message that is signed for the app. Otherwise the keyboard offers its code. */
export function listenForSmsCode(onCode: (code: string) => void): () => void {
  let isListening = true;
  deviceData?.getNextSms().then(
    (text) => {
      const code = text?.match(/\d{4,}/)?.[0];
      if (isListening && code) onCode(code);
    },
    // It can be typed.
    () => {},
  );
  return () => {
    isListening = false;
  };
}
