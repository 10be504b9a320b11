import { screenType } from 'sarvo_core';

/** For developers, who try each step by hand. */
export const DatascoreScreens = {
  DatascoreDemoScreen: screenType('TiroDatascore', 'DatascoreDemoScreen'),
  CredolabDemoScreen: screenType('TiroCredolab', 'CredolabDemoScreen'),
};
