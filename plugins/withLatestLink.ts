import {CodeGenerator, type ConfigPlugin, withMainActivity} from 'expo/config-plugins';

const ignoreRestoredLinkCode = `\
    // The link that has started the app once is no wish of today.
    if (savedInstanceState != null) intent = android.content.Intent(android.content.Intent.ACTION_MAIN)`;

const keepEarlyLinkCode = `\
  private var wasResumed = false

  override fun onResume() {
    super.onResume()
    wasResumed = true
  }

  override fun onNewIntent(intent: android.content.Intent) {
    // React hears of a new link only while it runs. When it starts it asks for the activity's own.
    if (!wasResumed) setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * When a link is pressed after Android has ended the app's process, Android starts the activity with the link of its first
 * start, and hands over the new one before React runs.
 */
const withLatestLink: ConfigPlugin = config =>
  withMainActivity(config, ({modResults, ...mod}) => {
    const insert = (src: string, tag: string, newSrc: string, anchor: RegExp, offset: number) =>
      CodeGenerator.mergeContents({src, newSrc, tag, anchor, offset, comment: '  //'}).contents;
    const withoutFirst = insert(
      modResults.contents,
      'first-link',
      ignoreRestoredLinkCode,
      /^ {4}super\.onCreate\(null\)$/,
      0,
    );
    const contents = insert(
      withoutFirst,
      'early-link',
      keepEarlyLinkCode,
      /^class MainActivity : ReactActivity\(\) \{$/,
      1,
    );
    return {modResults: {...modResults, contents}, ...mod};
  });

export default withLatestLink;
