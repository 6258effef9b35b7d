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
  const links = [`https://${ATTRIBUTION_LINK_DOMAIN}`, `https://${DYNAMIC_LINK_DOMAIN}`];
  const sites = [...links, ...(WEB_LINK_PREFIX ? [WEB_LINK_PREFIX] : [])].map((link) => new URL(link));
  const data = sites.map(({ host, pathname }) => ({ scheme: 'https', host, pathPrefix: pathname }));
  const { ios, android } = config;
  return forgetOldLink({
    ...config,
    ios: { ...ios, associatedDomains: sites.map(({ host }) => `applinks:${host}`) },
    android: {
      ...android,
      // an iPhone knows this one by itself
      scheme: android.package,
      intentFilters: [{ action: 'VIEW', autoVerify: true, data, category: ['BROWSABLE', 'DEFAULT'] }],
    },
  });
};
