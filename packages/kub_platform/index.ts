export type {
  Biometric,
  BiometricQuestion,
  ILocalAuthentication,
} from './biometrics/ILocalAuthentication.ts';
export { LocalAuthentication } from './biometrics/LocalAuthentication';
export { contactPicker } from './contacts/contactPicker';
export { formatVnNumber } from './contacts/formatVnNumber.ts';
export type { PickedContact } from './contacts/PickedContact.ts';
export { deviceData } from './device/deviceData';
export type { InstallReferrer } from './device/IDeviceData.ts';
export { IIpAddressRepository } from './device/IIpAddressRepository.ts';
export { ImeiService, ImeiServiceToken } from './device/ImeiService.ts';
export { ISimService } from './device/ISimService.ts';
export { ipAddressRepository } from './device/ipAddressRepository.ts';
export { SimService } from './device/SimService.ts';
export { UserEmailService } from './device/UserEmailService.ts';
export { FileSystemService } from './files/FileSystemService.ts';
export { fileRepository } from './files/fileRepository.ts';
export { IFileRepository } from './files/IFileRepository.ts';
export { IFileSystemService } from './files/IFileSystemService.ts';
export { IImageProcessor } from './files/IImageProcessor.ts';
export { ImageProcessor } from './files/ImageProcessor.ts';
export { ImageServiceBase } from './files/ImageServiceBase.ts';
export { ImageServiceProd } from './files/ImageServiceProd.ts';
export { SarvoCacheManager } from './files/SarvoCacheManager.ts';
export type { SharedFile } from './files/SharedFile.ts';
export { saveFile } from './files/saveFile';
export { shareFile } from './files/shareFile';
export { ILocationRepository } from './location/ILocationRepository.ts';
export { IDefaultPositionProvider, ILocationService } from './location/ILocationService.ts';
export { LocationService } from './location/LocationService.ts';
export { locationRepository } from './location/locationRepository.ts';
export { positionAt } from './location/Position.ts';
export {
  IPermissionsService,
  type Permission,
  type PermissionStatus,
} from './permissions/IPermissionsService.ts';
export { PermissionVnService } from './permissions/PermissionVnService.ts';
export { permissionsRepository } from './permissions/permissionsRepository.ts';
export { IPlatformService } from './platform/IPlatformService.ts';
export { inTurnAcrossTabs } from './platform/inTurnAcrossTabs';
export type { KubOs } from './platform/KubOs.ts';
export { KubPlatform } from './platform/KubPlatform.ts';
export { OrientationService } from './platform/OrientationService';
export { PlatformService } from './platform/PlatformService.ts';
export { randomUuid } from './platform/randomUuid';
export { returnAddress } from './platform/returnAddress';
export { tabTasks } from './platform/tabTasks';
