/**
 * Writes the licence texts into the native projects while Expo generates them, as an asset on
 * Android and as a bundled resource on iOS. Both go through write(), and the second mod wraps the
 * config that the first returns.
 */
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { IOSConfig, withDangerousMod, withXcodeProject } = require('expo/config-plugins');

const name = 'licences.txt';

async function write(folder) {
  // A CommonJS file loads the script by a dynamic import, which is why this is async and both
  // callers await it.
  const { licenceNotices } = await import('../scripts/licences.ts');
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, name), licenceNotices());
}

/** The licences of what the app is built from ask that their texts travel with it. */
module.exports = (config) => {
  const withAsset = withDangerousMod(config, [
    'android',
    async (android) => {
      await write(join(android.modRequest.platformProjectRoot, 'app/src/main/assets'));
      return android;
    },
  ]);
  return withXcodeProject(withAsset, async (ios) => {
    const { platformProjectRoot, projectName } = ios.modRequest;
    await write(join(platformProjectRoot, projectName));
    const filepath = `${projectName}/${name}`;
    const { modResults: project } = ios;
    // The project may already list the file from an earlier run, and adding it again would list it
    // twice.
    if (!project.hasFile(filepath))
      IOSConfig.XcodeUtils.addResourceFileToGroup({
        filepath,
        groupName: projectName,
        project,
        isBuildFile: true,
      });
    return ios;
  });
};
