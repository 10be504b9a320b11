const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const lightLook = `\
    androidx.appcompat.app.AppCompatDelegate.setDefaultNightMode(
      androidx.appcompat.app.AppCompatDelegate.MODE_NIGHT_NO
    )`;

/**
 * The app has no dark look. What `userInterfaceStyle` says comes too late for the strip below the pages, on which Android
 * draws its own buttons: on a phone that is set to dark, it would stay so.
 */
module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { contents: src } = activity.modResults;
    const anchor = /fun onCreate\(savedInstanceState: Bundle\?\) \{/;
    const place = { tag: 'light-look', anchor, offset: 1, comment: '//' };
    activity.modResults.contents = CodeGenerator.mergeContents({ src, newSrc: lightLook, ...place }).contents;
    return activity;
  });
