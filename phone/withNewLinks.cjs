const { CodeGenerator, withMainActivity } = require('expo/config-plugins');

const followedLink = `\
    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null`;

const newLink = `\
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * Android ends an app that is away for long. It then gives the window back with the link that once opened it, and
 * hands over a link that was tapped since before any of the app's code is there to hear of it.
 */
module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const addAfter = (anchor, tag, newSrc) => {
      const { contents: src } = activity.modResults;
      const added = CodeGenerator.mergeContents({ src, newSrc, tag, anchor, offset: 1, comment: '//' });
      activity.modResults.contents = added.contents;
    };
    addAfter(/fun onCreate\(savedInstanceState: Bundle\?\) \{/, 'followed-link', followedLink);
    addAfter(/^class MainActivity : ReactActivity\(\) \{/m, 'new-link', newLink);
    return activity;
  });
