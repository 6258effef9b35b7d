const {
  CodeGenerator: { mergeContents },
  withMainActivity,
} = require('expo/config-plugins');

/**
 * Drops an old link: when a user returns by Android's list of recent apps, the system sends the link of the first start
 * again.
 */
const forgetOldLink = (config) =>
  withMainActivity(config, (changed) => {
    const { contents } = mergeContents({
      src: changed.modResults.contents,
      tag: 'old-link',
      comment: '    //',
      anchor: /super\.onCreate\(/,
      offset: 0,
      newSrc: `    if ((intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent.data = null
    }`,
    });
    changed.modResults.contents = contents;
    return changed;
  });

/**
 * The web addresses that open the app instead of a browser, as the build's settings name them. Their sites must agree:
 * Apple and Google look for the app's name in a file there.
 */
module.exports = (config) => {
  const {
    ATTRIBUTION_LINK_DOMAIN = 'go.orvanta.example',
    DYNAMIC_LINK_DOMAIN = 'link.orvanta.example',
    WEB_LINK_PREFIX,
  } = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}');
  const short = [ATTRIBUTION_LINK_DOMAIN, DYNAMIC_LINK_DOMAIN];
  const site = WEB_LINK_PREFIX ? [new URL(WEB_LINK_PREFIX)] : [];
  // Android lets every host of a filter have the paths of all others, so the site has a filter of its own. Its links
  // differ by their query only: what lies below is for the browser.
  const filters = [
    short.map((host) => ({ scheme: 'https', host })),
    ...site.map(({ host, pathname }) => [{ scheme: 'https', host, path: pathname }]),
  ];
  const { ios, android } = config;
  return forgetOldLink({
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
