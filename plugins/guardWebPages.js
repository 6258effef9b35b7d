const { readFile, rename, writeFile } = require('node:fs/promises');
const { dirname, join } = require('node:path');
const {
  CodeGenerator: { mergeContents },
  withDangerousMod,
} = require('expo/config-plugins');

const CLIENT = 'android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java';

const additions = [
  {
    tag: 'sites',
    anchor: /public RNCWebChromeClient\(/,
    offset: 0,
    newSrc: `    /** The app names the sites in the id of the view: all by "*", or their origins. */
    private boolean isTrusted(Uri site) {
        View frame = (View) mWebView.getParent();
        Object id = frame == null ? null : frame.getTag(com.facebook.react.R.id.view_tag_native_id);
        String origin = site.getScheme() + "://" + site.getAuthority();
        return "*".equals(id) || (" " + id + " ").contains(" " + origin + " ");
    }
`,
  },
  {
    tag: 'camera',
    anchor: /public void onPermissionRequest\(/,
    offset: 1,
    newSrc: `        if (!isTrusted(request.getOrigin())) {
            request.deny();
            return;
        }`,
  },
  {
    tag: 'place',
    anchor: /public void onGeolocationPermissionsShowPrompt\(/,
    offset: 1,
    newSrc: `        if (!isTrusted(Uri.parse(origin))) {
            callback.invoke(origin, false, false);
            return;
        }`,
  },
];

/**
 * Once an Android app may use the camera, the microphone and the place, its web view hands them to every page, and asks
 * nobody. This makes it refuse them to sites that `core/platform/WebPage.tsx` does not name. The view offers no setting
 * for that, so its own code gets the lines before it is compiled.
 */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    async (changed) => {
      const file = join(dirname(require.resolve('react-native-webview/package.json')), CLIENT);
      let src = await readFile(file, 'utf8');
      for (const addition of additions) src = mergeContents({ ...addition, src, comment: '    //' }).contents;
      // a new file, because installed packages may be shared with other projects by hard links
      await writeFile(`${file}.new`, src);
      await rename(`${file}.new`, file);
      return changed;
    },
  ]);
