import type {
  NativeFileSystemDirectory,
  NativeFileSystemFile,
} from '../../../node_modules/expo-file-system/build/internal/NativeFileSystem.types';

// The library's types for browsers leave out what only phones can do.
declare module '../../../node_modules/expo-file-system/build/File' {
  interface File extends NativeFileSystemFile {}
}
declare module '../../../node_modules/expo-file-system/build/Directory' {
  interface Directory extends NativeFileSystemDirectory {}
}
