import { screenType } from 'sarvo_core';

export const GoldenScreens = {
  GoldenDynamicFormsScreen: screenType('TiroGolden', 'GoldenDynamicFormsScreen'),
};
