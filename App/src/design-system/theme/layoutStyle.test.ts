/*
 * Pins down how layout properties become styles, mostly as a table of surfaces, given properties
 * and the expected style. Many rows hold odd input on purpose, since properties can arrive as
 * texts built from missing values. The second test loads the spacing and typography modules anew
 * under a faked short screen.
 */
import { Dimensions, StyleSheet } from 'react-native';
import { expect, test, vi } from 'vitest';
import { layoutStyle } from './layoutStyle';

/**
 * For rows in which a box and a card must give the same style; rows naming one surface show where
 * the two differ.
 */
const either = ['box', 'card'] as const;
// A step such as '4b' is 4 times 4, so 16, and '34B' gives 136. The name 'constructor' must find
// nothing, although plain objects inherit it. A width of 0 is dropped as missing, but a flex of 0
// stays. With a flexGrow of 1, a given flex of 2 becomes 1.
test.each([
  // margins and paddings
  [either, { m: '4b', mt: '1b' }, { margin: 16, marginTop: 4 }],
  [either, { mx: '4b', my: '2b' }, { marginHorizontal: 0, marginVertical: 8 }],
  [either, { mt: 'sm', mb: '17b', ml: 'constructor', mx: 'undefined', my: ' ' }, { marginTop: 16 }],
  [either, { ml: '2b', mr: '19b', negativeMl: true, negativeMr: true }, { marginLeft: -8 }],
  [['box'], { mt: '2b', negativeMt: true }, { marginTop: 8 }],
  [['card'], { mt: '2b', negativeMt: true }, { marginTop: -8 }],
  [either, { p: 'sm', px: 'xs' }, { padding: 16, paddingHorizontal: 8, paddingVertical: 0 }],
  [either, { pt: 4, pb: '34B' }, { paddingBottom: 136 }],
  [['box'], { p: '18b', pt: '7b' }, { padding: 76, paddingTop: 28 }],
  [['card'], { p: '18b', pt: '7b' }, {}],
  [
    ['card'],
    { isPadding: true, isHorizontallyExpanded: true, ml: '1b' },
    { paddingVertical: 20, paddingHorizontal: 16, marginLeft: -16, marginRight: -16 },
  ],
  // lengths
  [
    either,
    { width: '286px', height: '50%', top: '-1.5px', left: '0' },
    { width: 286, height: '50%', top: -1.5, left: 0 },
  ],
  [either, { width: 0, opacity: 0, zIndex: 0, height: 'undefinedpx', right: 'NaN' }, {}],
  // flex and place
  [
    either,
    { isFlex: true, flexDirection: 'row', alignItems: null, flexGrow: '1' },
    { flex: 1, flexGrow: 1, flexDirection: 'row' },
  ],
  [either, { flexGrow: 0 }, {}],
  [either, { flex: 2, flexGrow: 1 }, { flex: 1, flexGrow: 1 }],
  [['card'], { flex: 0, flexShrink: 0 }, { flex: 0, flexShrink: 0 }],
  [['box'], { position: 'absolute', isRelative: true, gap: 4 }, { position: 'relative' }],
  [['card'], { position: 'absolute', isRelative: true, gap: 4 }, { position: 'absolute', gap: 4 }],
  [['box'], { translateX: '-1px', translateY: '16px' }, { transform: [{ translateY: 16 }] }],
  [['box'], { translateX: '-1px', translateY: null }, { transform: [{ translateX: -1 }] }],
  [['box'], { translateX: '-1px', rotate: '90deg' }, { transform: [{ rotate: '90deg' }] }],
  [['card'], { isOverflowHidden: true }, { overflow: 'hidden' }],
  [['card'], { isOverflowHidden: true, overflow: 'visible' }, { overflow: 'visible' }],
])('on a %s %o is %o', (surfaces, props, style) => {
  // layoutStyle returns either one style or a list of two, so the result is flattened before it is
  // compared.
  for (const surface of surfaces)
    expect(StyleSheet.flatten(layoutStyle(props as object, surface as 'box'))).toEqual(style);
});

test('on a short screen spacings and texts shrink, the line height of controls does not', async ({
  onTestFinished,
}) => {
  // Registered before anything is faked, so the mock is removed even when an expectation fails.
  onTestFinished(() => void vi.restoreAllMocks());
  vi.spyOn(Dimensions, 'get').mockReturnValue({ height: 679, width: 360, scale: 1, fontScale: 1 });
  // Drops the modules loaded by the import at the top; the imports below then run afresh and see
  // the faked height. Both must come after the mock.
  vi.resetModules();
  const { space } = await import('./spacing');
  const { labelStyles, textStyles } = await import('./typography');
  // The same step gives 16 in the table above.
  expect(space(4)).toBe(12);
  expect(textStyles.header1).toEqual({ fontSize: 36, lineHeight: 45 });
  expect(labelStyles.md).toEqual({ fontSize: 12, lineHeight: 22 });
});
