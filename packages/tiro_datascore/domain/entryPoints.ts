import type { DatascoreRequestType } from 'tiro_domain';

/** How the back-end calls the places where customers are asked. */
export const entryPoints: Readonly<Record<DatascoreRequestType, string>> = {
  homepage: '1st Logged In',
  firstBOD: 'BOD1',
};
