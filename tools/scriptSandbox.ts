import { getQuickJS, type QuickJSContext, type QuickJSHandle } from 'quickjs-emscripten';
import type { Sandbox, Thrown } from '../sample-service/scripts/sandbox.ts';

const MEMORY = 2 * 1024 * 1024;
const STACK = 256 * 1024;
/** How often the engine asks whether to go on, within a second. The clock alone can't tell: tests stop it. */
const PATIENCE = 3000;
/** For what takes long between two such questions, such as a text that grows; no busy machine reaches it. */
const LONGEST = 10_000;

/** A JavaScript engine of its own, compiled to WebAssembly: scripts reach nothing but what they are given. */
export async function createScriptSandbox(): Promise<Sandbox> {
  const engine = await getQuickJS();

  const within = <T>(work: (context: QuickJSContext, isOver: () => boolean) => T): T => {
    const runtime = engine.newRuntime();
    runtime.setMemoryLimit(MEMORY);
    runtime.setMaxStackSize(STACK);
    const end = performance.now() + LONGEST;
    let asked = 0;
    const isOver = () => performance.now() > end;
    runtime.setInterruptHandler(() => ++asked > PATIENCE || isOver());
    const context = runtime.newContext();
    try {
      return work(context, isOver);
    } finally {
      context.dispose();
      runtime.dispose();
    }
  };

  return {
    check: (code) =>
      within((context) => {
        const result = context.evalCode(code, FILE, { type: 'global', compileOnly: true });
        if (!result.error) {
          result.value.dispose();
          return null;
        }
        const { message, line } = thrown(context, result.error);
        return { message, line: line ?? 1 };
      }),

    run: ({ prelude, code, call, answer }) =>
      within((context, isOver) => {
        const reach = context.newFunction('reach', (request) => {
          if (isOver()) throw new Error(STOPPED);
          return context.newString(answer(context.getString(request)));
        });
        context.setProp(context.global, 'reach', reach);
        reach.dispose();
        for (const [text, file] of [
          [prelude, 'prelude.js'],
          [code, FILE],
          [`${call}()`, 'call.js'],
        ] as const) {
          const result = context.evalCode(text, file, { type: 'global' });
          if (result.error) return thrown(context, result.error);
          result.value.dispose();
        }
        return null;
      }),
  };
}

const FILE = 'script.js';
/** As the engine itself says it. */
const STOPPED = 'interrupted';

function thrown(context: QuickJSContext, error: QuickJSHandle): Thrown {
  const told = context.dump(error);
  error.dispose();
  if (typeof told !== 'object' || told === null) {
    return { name: 'Error', message: String(told), line: null };
  }
  const { name = 'Error', message = '', stack = '' } = told;
  const line = /script\.js:(\d+)/.exec(String(stack))?.[1];
  return {
    name: message === STOPPED ? 'TooLong' : String(name),
    message: String(message),
    line: line ? Number(line) : null,
  };
}
