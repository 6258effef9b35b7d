// The app as phones get it, without a phone. The bundle for Android runs in a realm of its own, which has nothing of
// Node or of a browser. There React Native's own renderer draws, and every package is the real one. Only what lies
// beneath is played, and does nothing but what these files tell:
//   launch.mjs              what a bundle finds when it starts
//   native.mjs, expo.mjs    the modules that packages have on the native side
//   views.mjs, layout.mjs   the views, which Yoga lays out as on phones
//   worklets.mjs            the thread of animations and gestures, which gets copies of what worklets name
// What a browser forgives and a phone does not is a complaint, as are warnings and errors: see `isQuiet`.

import assert from 'node:assert/strict';
import { after } from 'node:test';
import { setTimeout as sleep } from 'node:timers/promises';
import { start } from '../sandbox/server/main';
import { OTP, RETURNING } from '../sandbox/world/accounts';
import { launch } from './launch.mjs';
import { textOf } from './layout.mjs';

/** A new phone on which the app has just been opened, with a sandbox of its own. */
export async function startPhone() {
  const server = await start(0);
  after(() => server.close());
  const { complaints, emit, tell, pass, screen, shown } = await launch(`http://127.0.0.1:${server.port}`);

  /** What lies on top of all that has this name. A text is meant whole; for a part of one, give a pattern. */
  const find = (words) => {
    const isMeant = (text) => (words instanceof RegExp ? words.test(text) : text === words);
    const views = shown();
    return (
      views.findLast((view) => /(?<!Raw)Text/.test(view.name) && isMeant(textOf(view))) ??
      views.findLast((view) => isMeant(view.props.accessibilityLabel))
    );
  };
  const sees = async (words) => {
    for (let i = 0; i < 4000 && !find(words); i++) await sleep(25);
    const texts = shown().flatMap(({ props }) => props.text || []);
    return find(words) ?? assert.fail([`no "${words}" among ${texts.join(' | ')}`, ...complaints].join('\n'));
  };
  const press = async (name) => {
    const view = await sees(name);
    // nobody is so quick that it would be a double tap
    pass(1000);
    const touch = { identifier: 0, target: view.tag, pageX: 1, pageY: 1, timestamp: Date.now() };
    tell(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    tell(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  };
  /** On the app's own keypad. */
  const type = async (keys) => {
    for (const key of keys) await press(key);
  };
  return {
    sees,
    press,
    type,
    /** The names of all buttons. */
    buttons: () => shown().flatMap(({ props }) => (props.role === 'button' ? props.accessibilityLabel : [])),
    /** Puts a text into a field, which its title may name, too. */
    fill: async (field, text) => {
      await sees(field);
      const isMeant = ({ name, props }) => /TextInput/.test(name) && props.accessibilityLabel === field;
      tell(shown().findLast(isMeant), 'topChange', { text, eventCount: 1 });
    },
    /** As the returning user, from the mobile number to the home. */
    signIn: async () => {
      await type(RETURNING.phone);
      await press('Verify Number');
      await sees('Verify OTP');
      await type(OTP);
      await press('Verify OTP');
      await press('Not now');
      await sees('Enter Your PIN');
      await type(RETURNING.pin);
      await sees('Home');
    },
    open: (link) => emit('url', { url: link }),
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
