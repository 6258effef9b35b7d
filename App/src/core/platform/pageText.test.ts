import { expect, test } from 'vitest';
import { attribute, literal } from './pageText';

test.each([`"'></script></form><script>alert(1)</script><!--`, 'a&quot;b&amp;c\u2028d\\"e\n', ''])(
  '%j stays what it is in a script, and in a form',
  (value) => {
    const script = literal(value);
    expect(script).not.toMatch(/[<>&\u2028]/);
    expect(new Function(`return ${script}`)()).toBe(value);
    const page = new DOMParser().parseFromString(`<input value=${attribute(value)}>`, 'text/html');
    expect(page.querySelector('input')?.getAttribute('value')).toBe(value);
    expect(page.querySelectorAll('script')).toHaveLength(0);
  },
);
