const {
  CodeGenerator: { mergeContents },
  withAppDelegate,
} = require('expo/config-plugins');

/**
 * No backup of an iPhone carries away what the app keeps of the user, such as their mobile number and their holdings.
 * A key in the keychain would do that, too, but with the key all that it guards would be lost. Android's backups leave
 * the whole app out.
 */
module.exports = (config) =>
  withAppDelegate(config, (changed) => {
    const { contents } = mergeContents({
      src: changed.modResults.contents,
      tag: 'out-of-backup',
      comment: '    //',
      anchor: /let delegate = ReactNativeDelegate\(\)/,
      offset: 0,
      // where react-native-mmkv has its files
      newSrc: `    var kept = FileManager.default.urls(for: .documentDirectory, in: .userDomainMask)[0]
      .appendingPathComponent("mmkv", isDirectory: true)
    var values = URLResourceValues()
    values.isExcludedFromBackup = true
    try? FileManager.default.createDirectory(at: kept, withIntermediateDirectories: true)
    try? kept.setResourceValues(values)`,
    });
    changed.modResults.contents = contents;
    return changed;
  });
