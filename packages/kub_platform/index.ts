export { IIpAddressRepository } from './device/IIpAddressRepository.ts';
export { ISimService } from './device/ISimService.ts';
export { type FilePickerParams, IFileRepository, type PickedFile } from './files/IFileRepository.ts';
export { IFileSystemService, type PreservedFile } from './files/IFileSystemService.ts';
export { IImageProcessor } from './files/IImageProcessor.ts';
export { ImageServiceBase } from './files/ImageServiceBase.ts';
export { DealsMapPosition } from './location/DealsMapPosition.ts';
export { ILocationRepository } from './location/ILocationRepository.ts';
export {
  IDefaultPositionProvider,
  ILocationService,
  type PermissionDialogChoice,
} from './location/ILocationService.ts';
export { type Position, positionAt } from './location/Position.ts';
export {
  IPermissionsService,
  type Permission,
  type PermissionStatus,
} from './permissions/IPermissionsService.ts';
export { IPlatformService, type PackageInfo } from './platform/IPlatformService.ts';
export type { KubOs } from './platform/KubOs.ts';
