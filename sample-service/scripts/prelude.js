// What a script can call. `reach` is the way out of the sandbox: text in, text out.
((reach) => {
  const ask = (name, ...details) => JSON.parse(reach(JSON.stringify([name, ...details])));
  const asText = (word) => (typeof word === 'string' ? word : JSON.stringify(word));
  const log =
    (level) =>
    (...words) =>
      ask('log', level, words.map(asText).join(' '));
  const { device, parameters, now } = ask('begin');

  const offered = {
    parameters: Object.freeze(parameters),
    device: Object.freeze({
      ...device,
      read: (page) => ask('read', page),
      order: (name, details) => ask('order', name, details),
    }),
    show: (label, value, unit) => ask('show', label, value, unit),
    showTable: (label, rows, units) => ask('showTable', label, rows, units),
    sleep: (seconds) => ask('sleep', seconds),
    require: (name) => ask('require', name),
    console: { log: log('I'), info: log('I'), debug: log('D'), warn: log('W'), error: log('E') },
  };
  for (const [name, value] of Object.entries(offered)) {
    Object.defineProperty(globalThis, name, { value, configurable: true });
  }
  Date.now = () => now;
  // The engine looks at the clock between steps, and a whole sort is one step.
  for (const { prototype } of [Array, Object.getPrototypeOf(Int8Array)]) {
    const { sort } = prototype;
    prototype.sort = function (compare) {
      ask('step');
      return sort.call(this, compare);
    };
  }
  delete globalThis.reach;
})(globalThis.reach);
