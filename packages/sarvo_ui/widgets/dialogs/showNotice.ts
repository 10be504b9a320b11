import type { SarvoNavigator } from 'sarvo_core';
import { type Question, showQuestion } from './showQuestion.tsx';

type Notice = Omit<Question, 'otherButton' | 'otherButtonTestID'>;

/** Tells the customer something. Gives whether they closed it by its button. */
export const showNotice = async (navigator: SarvoNavigator, notice: Notice): Promise<boolean> =>
  (await showQuestion(navigator, notice)) === true;
