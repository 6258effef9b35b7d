// The app as phones get it, without a phone. The bundle for Android runs in a realm of its own, which has nothing of
// Node or of a browser. There React Native's own renderer draws, and every package is the real one. Only what lies
// beneath is played, and does nothing but what these files tell:
//   launch.mjs              what a bundle finds when it starts
//   native.mjs, expo.mjs    the modules that packages have on the native side
//   views.mjs, layout.mjs   the views, which Yoga lays out as on phones
//   fields.mjs              the text fields, each with its caret
//   worklets.mjs            the thread of animations and gestures, which gets copies of what worklets name
// What a browser forgives and a phone does not is a complaint, as are warnings and errors: see `isQuiet`.

import assert from 'node:assert/strict';
import { after } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { start } from '../sandbox/server/main';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { tapOn } from './expo.mjs';
import { createHand } from './hand.mjs';
import { launch } from './launch.mjs';
import { textOf } from './layout.mjs';
import { SYSTEM } from './native.mjs';
import { reachable } from './overlays.mjs';

const webPageEvents = {
  loads: 'topLoadingFinish',
  fails: 'topLoadingError',
  /** The system needs its memory. */
  ends: SYSTEM === 'ios' ? 'topContentProcessDidTerminate' : 'topRenderProcessGone',
};

/** A new phone on which the app has just been opened, maybe by a push with these data, with a sandbox of its own. */
export async function startPhone(startedBy) {
  const server = await start(0);
  after(async () => {
    await server.close();
    // the app may hide that the backend has refused a request
    assert.deepEqual(server.world.misfits, [], 'requests that the sandbox does not take');
  });
  const phone = await launch(`http://127.0.0.1:${server.port}`, startedBy);
  after(() => phone.turnOff());
  const { complaints, emit, tell, screen, shown } = phone;
  const hand = createHand(phone);

  /** A text must match as a whole. For a part of it, use a pattern. */
  const fits = (words) => (text) => (words instanceof RegExp ? words.test(text) : text === words);
  /** The topmost view with this text or label. */
  const find = (words, views = shown()) => {
    const isMeant = fits(words);
    return (
      views.findLast((view) => /(?<!Raw)Text/.test(view.name) && isMeant(textOf(view))) ??
      views.findLast((view) => isMeant(view.props.accessibilityLabel))
    );
  };
  const patiently = async (look) => {
    let found = look();
    for (let i = 0; i < 4000 && !found; i++) {
      await sleep(25);
      found = look();
    }
    return found;
  };
  const sees = async (words, look = () => find(words)) => {
    const view = await patiently(look);
    const texts = shown().flatMap(({ props }) => props.text || []);
    return view ?? assert.fail([`no "${words}" among ${texts.join(' | ')}`, ...complaints].join('\n'));
  };
  /** Does something with a view at the moment that it is seen: a little later, another one may stand in its place. */
  const use = async (name, act, views = shown) => {
    // the app first shows what the last step has changed
    await sleep(20);
    return sees(name, () => {
      const view = find(name, views());
      if (view) act(view);
      return view;
    });
  };
  /** Lets the app answer a change, which takes a few of its timers, one after another. */
  const answered = async () => {
    for (let i = 0; i < 20; i++) await sleep(1);
  };
  /** The field with this name, which the user has touched. Its title may have the name, too. */
  const touched = async (name) => {
    await sees(name);
    const isMeant = (view) => /TextInput/.test(view.name) && fits(name)(view.props.accessibilityLabel);
    const view = shown().findLast(isMeant);
    phone.keyboard.focus(view);
    return view;
  };
  /** Waits until no pager stands between two pages. */
  const isOnPage = async () => {
    // counts less than a pixel, because small gaps add up from page to page
    const isAside = (place, length) => Math.abs(place - length * Math.round(place / length)) > 0.1;
    const isBetween = (view) => {
      const [, , width, height] = phone.boxOf(view);
      const { x, y } = phone.offsetOf(view);
      return view.props.pagingEnabled && (isAside(x, width) || isAside(y, height));
    };
    const rests = () => !shown().some(isBetween);
    assert(await patiently(rests), 'a pager has stopped between two pages');
  };
  const shownWebView = () => shown().findLast(({ name }) => name === 'RNCWebView');
  const webView = () => patiently(shownWebView);
  const press = (name) =>
    use(
      name,
      (view) => hand.press(view, name),
      () => reachable(shown()),
    );
  /** Types on the app's own keypad. */
  const type = async (keys) => {
    for (const key of keys) await press(key);
  };
  return {
    sees,
    press,
    type,
    /** Activates a button as a screen reader does. */
    activate: (name) =>
      use(name, (view) => {
        phone.pass(1000);
        tell(view, 'topAccessibilityAction', { actionName: 'activate' });
      }),
    /** Waits until a screen reader was told to say something. */
    hears: async (words) => {
      const isMeant = fits(words);
      await patiently(() => phone.said.some(isMeant));
      assert.ok(phone.said.some(isMeant), `no "${words}" among ${phone.said.join(' | ')}`);
    },
    /** Whether something is drawn, be it further down. */
    has: (words) => find(words) !== undefined,
    /** Scrolls down until something is there. The end of a list may bring more of it. */
    scrollTo: (words) => sees(words, () => find(words) ?? hand.scrollOn()),
    isOnPage,
    /** Swipes to the next page of the pager around a text. */
    turn: async (words) => {
      assert(await patiently(() => hand.turn(find(words))), `the pager of "${words}" is at its end`);
      await isOnPage();
    },
    /** The names of all buttons. */
    buttons: () => shown().flatMap(({ props }) => (props.role === 'button' ? props.accessibilityLabel : [])),
    /** Puts a text into a field, which its title may name, too. */
    fill: async (field, text) => phone.fields.change(await touched(field), text),
    /** Types into a text like "1|2,345", where the mark stands for the caret, and tells what has become of it. */
    typeInto: async (field, text, keys) => {
      const view = await touched(field);
      phone.fields.change(view, text.replace('|', ''), text.indexOf('|'));
      for (const key of keys) {
        await answered();
        phone.fields.type(view, key);
      }
      await answered();
      return phone.fields.read(view);
    },
    /** From the mobile number to the home, or to what opens over it. The user may want to unlock by finger from then on. */
    signIn: async (byFinger = 'Not now', user = RETURNING, landing = 'Home') => {
      await type(user.phone);
      await press('Verify Number');
      await sees('Verify OTP');
      await type(OTP);
      await press('Verify OTP');
      await press(byFinger);
      await sees('Enter Your PIN');
      await type(user.pin);
      await sees(landing);
    },
    open: (link) => emit('url', { url: link }),
    addFinger: phone.addFinger,
    /** The user taps a push that carries these data, while the app runs. */
    tapPush: (data) => emit('onDidReceiveNotificationResponse', tapOn(data)),
    /** The user looks at another app. */
    lookAway: () => emit('appStateDidChange', { app_state: 'background' }),
    lookBack: () => emit('appStateDidChange', { app_state: 'active' }),
    /** What the system tells about the web page that is shown. */
    webPage: async (event) => {
      const view = await webView();
      tell(view, webPageEvents[event], { url: view.props.newSource.uri, title: '', canGoBack: false });
      // such a view stays white for good
      const isGone = () => event !== 'ends' || shown().every(({ tag }) => tag !== view.tag);
      assert(await patiently(isGone), 'the view of a page that has ended is still there');
    },
    /** Waits until the system opens an address outside of the app. */
    leadsOutside: async (address) =>
      assert(await patiently(() => phone.opened.some(fits(address))), `${address} among ${phone.opened}`),
    /** The user begins to type in the web page. */
    typeInPage: async () => {
      phone.keyboard.focus(await webView());
      // an iPhone moves the page's content by itself
      const endOf = ([, top, , height]) => top + height;
      const isFree = () => SYSTEM === 'ios' || !phone.keyboard.covers(endOf(phone.boxOf(shownWebView())));
      assert(await patiently(isFree), 'the keyboard covers the web page');
    },
    /** Waits until a request reaches the backend, by operation or path, whose arguments hold the pattern. */
    arrives: async (name, pattern) => {
      const told = () =>
        server.requests.filter((each) => each.name === name).map(({ args }) => JSON.stringify(args));
      await patiently(() => told().some((text) => pattern.test(text)));
      assert.match(told().join('\n'), pattern);
    },
    /** What the user was asked to allow. */
    asked: phone.asked,
    /** The file that the user was offered first. */
    offered: () => patiently(() => phone.offered[0]),
    files: phone.files,
    server,
    /** Waits until the screen stands still: nothing went wrong. */
    isQuiet: async () => {
      let last;
      for (let i = 0; i < 50 && last !== screen(); i++) {
        last = screen();
        await sleep(100);
      }
      assert.deepEqual([...complaints], []);
    },
  };
}
