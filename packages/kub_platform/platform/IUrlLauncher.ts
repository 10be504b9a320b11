export interface IUrlLauncher {
  canLaunch(url: URL): Promise<boolean>;
  /** False where it did not open. */
  launch(url: URL): Promise<boolean>;
}
