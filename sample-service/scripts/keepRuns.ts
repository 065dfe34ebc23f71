/*
 * Runs the ready-made scripts in a sample service whose clock stands still, and gives their
 * results as JSON by template id. A device fits when "validate" succeeds on it; the first such
 * device then runs "get_status". If none fits a script, the whole call throws.
 */
import { createSampleService } from '../service';
import { runScript } from './runScript';
import type { Sandbox } from './sandbox';
import { TEMPLATES } from './templates';

const A_DAY = Date.parse('2026-03-04T10:30:00Z');

/** What each ready-made script reads on the first device that it fits, as the text of a file. */
export function keepRuns(sandbox: Sandbox): string {
  const { records } = createSampleService({ now: () => A_DAY, isCalm: true, sites: 1 });
  // The cast hides that only records is there: code in a run that asks this world for `now` or
  // `main` finds undefined.
  const world = { records } as Parameters<typeof runScript>[0];
  const devices = [...records.devices.of(107_001).values()];
  const runs = TEMPLATES.map(({ id, code, parameters, execution_timeout_s: timeout }) => {
    const values = Object.fromEntries(parameters.map(({ name, value }) => [name, value]));
    const order = { code, at: A_DAY, parameters: values, timeout, login: 'accepted' as const };
    const device = devices.find(
      (one) =>
        runScript(world, sandbox, { ...order, device: one, call: 'validate' }).outcome ===
        'success',
    );
    if (!device) throw new Error(`No device fits the ready-made script ${id}`);
    return [id, runScript(world, sandbox, { ...order, device, call: 'get_status' })];
  });
  return `${JSON.stringify(Object.fromEntries(runs), null, 2)}\n`;
}
