import { defineTask } from 'expo-task-manager';
import { uploadTask } from './infrastructure/uploads/uploadTask.ts';

// The system may start the app for this alone, so it must be known as soon as the app's code runs.
defineTask(uploadTask, async () => {
  const { sendKeptUpload } = await import('./infrastructure/uploads/keptUpload.ts');
  await sendKeptUpload();
});
