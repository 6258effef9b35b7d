import vm from 'node:vm';

/** A value on its way to the other thread, which gets a copy that `in` makes for it. */
const ref = (make) => ({ __serializableRef: true, in: make });
/** A value for the other thread, which makes only one copy of it, however often it gets the value. */
const once = (make) => {
  const made = new Map();
  return ref((realm) => {
    if (!made.has(realm)) made.set(realm, make(realm));
    return made.get(realm);
  });
};
const list = (items) => (realm) => realm.Array.from(items, (item) => item?.in(realm));
const record = (fields) => (realm) =>
  realm.Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, value.in(realm)]));
const unpacked = (fields) => once((realm) => realm.__valueUnpacker(record(fields)(realm)));

/** The thread on which worklets run, as the module by which the app reaches it. */
export function startWorklets(app, { now, complain }) {
  const ui = vm.runInContext('globalThis', vm.createContext());
  const run = (work) => {
    try {
      const answer = work();
      ui.__callMicrotasks?.();
      return answer;
    } catch (error) {
      complain(error.message, error.stack);
      return undefined;
    }
  };
  const later = (work, ms) => void app.setTimeout(() => run(work), ms);

  const moduleIn = (home) => {
    const known = {
      createSerializableNull: () => ref(() => null),
      createSerializableArray: (items) => ref(list(items)),
      createSerializableObject: (fields) => ref(record(fields)),
      createSerializableLEGACY: (fields) => ref(record(fields)),
      createSerializableSet: (items) => ref((realm) => new realm.Set(list(items)(realm))),
      createSerializableRegExp: (pattern, flags) => ref((realm) => new realm.RegExp(pattern, flags)),
      createSerializableInitializer: unpacked,
      createSerializableWorklet: unpacked,
      createSerializableNonWorkletFunction(work, name) {
        const made = ref((realm) =>
          realm === home ? work : Object.assign(realm.__remoteFunctionUnpacker(name), made),
        );
        return made;
      },
      createShareable: (_host, initial, _isNow, decorate) =>
        once((realm) => realm.__shareableHostUnpacker(initial.in(realm), decorate.in(realm))),
      loadUnpackers(...parts) {
        for (let i = 0; i < parts.length; i += 3) ui.eval(`(${parts[i]})`).call(ui);
      },
      runOnUISync: (worklet) => run(worklet.in(ui))?.in(home),
      runOnRuntimeSyncWithId: (_id, worklet) => run(worklet.in(ui))?.in(home),
      scheduleOnUI: (worklets) =>
        later(() => {
          for (const work of worklets.in(ui)) work();
        }),
      scheduleOnRuntimeWithId: (_id, worklet) => later(worklet.in(ui)),
      scheduleOnRN: (work, given) => void app.setTimeout(() => work.in(app)(...(given?.in(app) ?? []))),
      getStaticFeatureFlag: () => false,
    };
    // all others are for values that need no copy
    return new Proxy(known, { get: (_, name) => known[name] ?? ((value) => ref(() => value)) });
  };

  const own = moduleIn(ui);
  Object.assign(ui, {
    global: ui,
    __DEV__: true,
    __RUNTIME_KIND: 2,
    __RUNTIME_NAME: 'UI',
    __workletsModuleProxy: own,
    __nativeRequestAnimationFrame: (draw) => later(() => draw(now()), 16),
    performance: { now },
    _getAnimationTimestamp: now,
    // changes by animations are not drawn
    _maybeFlushUIUpdatesQueue() {},
    _updateProps() {},
  });
  for (const kind of ['String', 'Number', 'Boolean', 'BigInt', 'Undefined', 'Null', 'Array', 'HostObject'])
    ui[`_createSerializable${kind}`] = own[`createSerializable${kind}`];
  return moduleIn(app);
}
