/*
 * Gives web builds null, as they have no native module.
 */
import type { ICredolab } from '../../domain/ICredolab.ts';

export const credolab: ICredolab | null = null;
