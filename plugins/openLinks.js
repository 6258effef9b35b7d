const {
  CodeGenerator: { mergeContents },
  withMainActivity,
} = require('expo/config-plugins');

/**
 * Lets a link or a tapped push open its page once. The system hands what has started the app over again when the user
 * returns by the list of recent apps, or when it had ended the app in the background. A link that is tapped then takes
 * the place of the old one, because the app's script asks for it only later.
 */
const openOnce = (config) =>
  withMainActivity(config, (changed) => {
    const add = (src, tag, anchor, offset, newSrc) =>
      mergeContents({ src, tag, comment: '    //', anchor, offset, newSrc }).contents;
    const { modResults } = changed;
    modResults.contents = add(
      modResults.contents,
      'old-link',
      /super\.onCreate\(/,
      0,
      `    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (isFromHistory || savedInstanceState != null) {
      intent.data = null
      intent.replaceExtras(Bundle())
    }`,
    );
    modResults.contents = add(
      modResults.contents,
      'new-link',
      /class MainActivity : ReactActivity\(\) \{/,
      1,
      `  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
    );
    return changed;
  });

/**
 * The web addresses that open the app instead of a browser, as the build's settings name them. Their sites must agree:
 * Apple and Google look for the app's name in a file there.
 */
module.exports = (config) => {
  const settings = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');
  const { ATTRIBUTION_LINK_DOMAIN, DYNAMIC_LINK_DOMAIN, WEB_LINK_PREFIX } = settings;
  const short = [ATTRIBUTION_LINK_DOMAIN, DYNAMIC_LINK_DOMAIN].filter(Boolean);
  const site = WEB_LINK_PREFIX ? [new URL(WEB_LINK_PREFIX)] : [];
  // Android lets every host of a filter have the paths of all others, so the site has a filter of its own. Its links
  // differ by their query only: what lies below is for the browser.
  const filters = [
    short.map((host) => ({ scheme: 'https', host })),
    site.map(({ host, pathname }) => ({ scheme: 'https', host, path: pathname })),
  ].filter(({ length }) => length > 0);
  const { ios, android } = config;
  return openOnce({
    ...config,
    ios: {
      ...ios,
      associatedDomains: [...short, ...site.map(({ host }) => host)].map((host) => `applinks:${host}`),
    },
    android: {
      ...android,
      // an iPhone knows this one by itself
      scheme: android.package,
      intentFilters: filters.map((data) => ({
        action: 'VIEW',
        autoVerify: true,
        data,
        category: ['BROWSABLE', 'DEFAULT'],
      })),
    },
  });
};
