/*
 * Runs `componentFlows` with a faked popup manager that replies from a list instead of drawing
 * modals. The cases cover how answers merge, what ends a flow, going back, and passing over steps.
 */
import { expect, it, vi } from 'vitest';
import { componentFlows } from './componentFlows';

const Step = () => null;

/** A person who answers each step as listed. */
function answering(...answers: unknown[]) {
  // Each opened modal takes one answer from the front; an emptied list gives undefined, which ends
  // the flow.
  const open = vi.fn((_Component: unknown, _props: object) => ({
    close() {},
    onCloseClick: () => Promise.resolve(answers.shift()),
  }));
  return { open: open as never, shown: () => open.mock.calls.map(([, props]) => props) };
}

const three = [
  { Component: Step, props: { title: 'One' } },
  { Component: Step },
  { Component: Step },
];

// In the last case the first BACK stays at step 0, and the second returns there from step 1, so
// that a: 2 replaces a: 1.
it.each([
  [[{ a: 1 }, { b: 2 }, { a: 3 }], { a: 3, b: 2 }],
  [[{ a: 1 }, 'CANCEL'], { a: 1 }],
  [[{ a: 1 }, undefined], { a: 1 }],
  [['BACK', { a: 1 }, 'BACK', { a: 2 }, { b: 2 }, { c: 3 }], { a: 2, b: 2, c: 3 }],
])('%o end in %o', async (answers, result) => {
  expect(await componentFlows(answering(...answers), three)).toEqual(result);
});

it('a step that comes back shows what was answered', async () => {
  const person = answering({ a: 1 }, 'BACK', undefined);
  await componentFlows(person, three);
  expect(person.shown()).toEqual([{ title: 'One' }, { a: 1 }, { title: 'One', a: 1 }]);
});

it('passes over what is not needed, both ways, and goes on where somebody left off', async () => {
  const steps = [
    { Component: Step },
    { Component: Step, isNeeded: () => false },
    ...three.slice(2),
  ];
  const person = answering('BACK', { a: 2 }, { c: 3 });
  const start = { index: 2, answers: { a: 1 } };
  expect(await componentFlows(person, steps, start)).toEqual({ a: 2, c: 3 });
  expect(person.shown()).toEqual([{ a: 1 }, { a: 1 }, { a: 2 }]);
});
