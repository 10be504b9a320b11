/*
 * Tells the bloc when the keyboard shows or hides. The listeners are removed on unmounting, and
 * set up anew only for another bloc, so none of them speaks to an old one.
 */
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { type MainBloc, MainEvent } from '../../application/main/MainBloc.ts';

/** The navigation bar makes room for the keyboard. */
export function useKeyboard(bloc: MainBloc): void {
  useEffect(() => {
    const tell = (closed: boolean) => () => bloc.add(MainEvent.keyboardHasClosed(closed));
    const listeners = [
      Keyboard.addListener('keyboardDidShow', tell(false)),
      Keyboard.addListener('keyboardDidHide', tell(true)),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [bloc]);
}
