/** Why a slow request is called off: a kept reply takes its place. */
export const delayCancel = 'DELAY_CANCEL';
