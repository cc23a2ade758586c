import { nativeModule } from './nativeModule';

type PackageDownload = {
  address: string;
  /** In the phone's folder "Download". */
  fileName: string;
  /** Both stand in the notice that shows how far the download is. */
  title: string;
  description: string;
  mimeType: string;
};

type PackageInstaller = {
  /** Fetches the file with the phone's download manager and gives its path. */
  download(request: PackageDownload): Promise<string>;
  /** Whether a package has the running app's own package name and signing certificate. */
  isOwnPackage(path: string): Promise<boolean>;
  open(path: string): Promise<void>;
  remove(path: string): Promise<void>;
};

/** On Android only, and there not in every build. */
export const packageInstaller = () => nativeModule<PackageInstaller>('PackageInstaller');

/**
 * Downloads a new version of this app and opens the phone's installer on it. A package of anybody else is
 * deleted unopened.
 */
export async function installPackage(installer: PackageInstaller, request: PackageDownload): Promise<void> {
  const path = await installer.download(request);
  const isOwn = await installer.isOwnPackage(path).catch(() => false);
  if (isOwn) await installer.open(path);
  else await installer.remove(path);
}
