type Property = 'display' | 'visibility';

/**
 * After each change of the page, jsdom computes all properties of all elements again, which takes most of the time of a
 * query by role or name. Such a query only needs two properties, and only a few rules set them.
 */
export function quickStyles() {
  const view = document.defaultView;
  // the files of one process share the window
  if (!view || view.getComputedStyle.name === 'quick') return;
  const whole = view.getComputedStyle.bind(view);
  const bare = new Map<string, string>();
  let known = { size: -1, rules: [] as CSSStyleRule[] };

  function rules() {
    const sheets = [...document.styleSheets];
    const size = sheets.reduce((sum, { cssRules }) => sum + cssRules.length, 0);
    if (size !== known.size) {
      const all = sheets.flatMap(({ cssRules }) => [...cssRules] as CSSStyleRule[]);
      known = { size, rules: all.filter(({ style }) => style?.display || style?.visibility) };
    }
    return known.rules;
  }

  const applies = (selector: string, element: Element) =>
    /^\.[\w-]+$/.test(selector) ? element.classList.contains(selector.slice(1)) : element.matches(selector);

  const own = (element: Element, property: Property): string | undefined =>
    (element as HTMLElement).style?.[property] ||
    rules().findLast(({ style, selectorText }) => style[property] && applies(selectorText, element))?.style[
      property
    ];

  /** How a browser displays an element of this kind that has no style. */
  function bareDisplay(element: Element): string {
    const key = [element.localName, ...['hidden', 'open', 'type'].map((name) => element.getAttribute(name))];
    const known = bare.get(key.join());
    if (known) return known;
    const plain = element.cloneNode() as Element;
    plain.removeAttribute('class');
    plain.removeAttribute('style');
    const { display } = whole(plain);
    bare.set(key.join(), display);
    return display;
  }

  function visibility(element: Element): string {
    for (let at: Element | null = element; at; at = at.parentElement) {
      const value = own(at, 'visibility');
      if (value && value !== 'inherit') return value;
    }
    return 'visible';
  }

  function quick(element: Element, pseudo?: string | null): CSSStyleDeclaration {
    const read = (name: unknown) => {
      if (name === 'display') return own(element, name) || bareDisplay(element);
      return name === 'visibility' ? visibility(element) : undefined;
    };
    return new Proxy({} as CSSStyleDeclaration, {
      get(_, name) {
        if (name === 'getPropertyValue')
          return (asked: string) => read(asked) ?? whole(element, pseudo).getPropertyValue(asked);
        return read(name) ?? Reflect.get(whole(element, pseudo), name);
      },
    });
  }

  view.getComputedStyle = quick;
  globalThis.getComputedStyle = quick;
}
