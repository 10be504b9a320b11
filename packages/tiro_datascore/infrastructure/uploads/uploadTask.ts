/** Under this name the system keeps what is still to be sent. */
export const uploadTask = 'datascoreUploadTaskNameV2';
