// Runs in both pages, so that both are measured by the same hand.
const nextFrame = () => new Promise(requestAnimationFrame);

/** A message that is sent while a frame is prepared arrives once it is painted. */
const painted = () =>
  new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = resolve;
    port2.postMessage(undefined);
  });

/** From an action until another first row than before is painted, in milliseconds. */
async function untilChanged(firstRow, act) {
  const text = () => document.querySelector(firstRow)?.textContent;
  const before = text();
  const start = performance.now();
  act();
  do await nextFrame();
  while (!text() || text() === before);
  await painted();
  return performance.now() - start;
}

globalThis.stopwatch = {
  press: (target, firstRow) => untilChanged(firstRow, () => document.querySelector(target).click()),

  type: (field, letters, firstRow) =>
    untilChanged(firstRow, () => {
      const input = document.querySelector(field);
      input.focus();
      input.select();
      document.execCommand('insertText', false, letters);
    }),

  /** The duration of each frame while the list scrolls by at the speed of a hard spin of the wheel. */
  async scroll(selector, { axis = 'scrollTop', step = 150, presses } = {}) {
    const area = document.querySelector(selector);
    const frames = [];
    let last = await nextFrame();
    for (let frame = 0; frame < 120; frame++) {
      area[axis] += step;
      if (presses && frame % 60 === 30) document.querySelector(presses).click();
      const now = await nextFrame();
      frames.push(now - last);
      last = now;
    }
    area[axis] = 0;
    return frames;
  },
};
