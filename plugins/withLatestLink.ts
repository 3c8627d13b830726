import {CodeGenerator, type ConfigPlugin, withMainActivity} from 'expo/config-plugins';

const ignoreOldLinkCode = `\
    // Ignore the link that the activity was first started with. It is outdated.
    val isOpenedFromRecentApps = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isOpenedFromRecentApps) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }`;

const keepEarlyLinkCode = `\
  private var wasResumed = false

  override fun onResume() {
    super.onResume()
    wasResumed = true
  }

  override fun onNewIntent(intent: android.content.Intent) {
    // React Native isn't running yet, so it would miss this link. Store it in the intent that it reads at startup.
    if (!wasResumed) setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * Makes the app open the latest link. If the worker opens a link after Android has ended the app's process, Android
 * restarts the activity with the link that first started it. Android then delivers the new link before React Native is
 * running, so React Native would miss it.
 *
 * Android also starts the activity with its first link if the worker has closed the app with the back button and
 * reopens it from the list of recent apps.
 */
const withLatestLink: ConfigPlugin = config =>
  withMainActivity(config, mod => {
    const insertCode = (tag: string, newSrc: string, anchor: RegExp, offset: number) => {
      const src = mod.modResults.contents;
      const merged = CodeGenerator.mergeContents({src, newSrc, tag, anchor, offset, comment: '  //'});
      mod.modResults.contents = merged.contents;
    };
    insertCode('first-link', ignoreOldLinkCode, /^ {4}super\.onCreate\(null\)$/, 0);
    insertCode('early-link', keepEarlyLinkCode, /^class MainActivity : ReactActivity\(\) \{$/, 1);
    return mod;
  });

export default withLatestLink;
