/*
 * Tests scripts from the outside, by requests of an owner to a sample service with a working
 * sandbox. Each test that needs a service opens its own, with a clock that stands still until pass
 * moves it, so scripts, keys and time do not carry over. They cover the outcome of single runs,
 * the check of code, the life of a link from a refused login to its restart, and whether the kept
 * results still match.
 */
import { expect, test } from 'vitest';
import { createScriptSandbox } from '../../tools/scriptSandbox';
import { askAs } from '../core/askAs';
import { HOUR, MINUTE } from '../core/time';
import { createSampleService } from '../service';
import { pointsOf } from '../variables/history';
import { findVariable } from '../variables/variables.records';
import { checkCode } from './checkCode';
import { keepRuns } from './keepRuns';
import kept from './keptRuns.json';

/**
 * Devices and site of the sample data. Runs go to the first device unless a test names another;
 * the second one asks for a login.
 */
const UPS = 20_007;
const NAS = 20_006;
const SITE = 107_001;

/**
 * The empty validate passes, so that only the body put into get_status decides how a run ends.
 */
const both = (body: string, before = '') => `${before}
/** @remote_procedure */
function validate() {}
/** @remote_procedure */
function get_status() {
  ${body}
}`;

async function openLibrary() {
  let added = 0;
  let time = Date.parse('2026-03-04T10:30:00Z');
  const service = createSampleService({
    sites: 2,
    isCalm: true,
    // A function and not a value, so that the service sees the time that pass has moved on.
    now: () => time,
    sandbox: createScriptSandbox,
  });
  const ask = await askAs(service, 'owner');
  // The counter gives each script a new name, because the library refuses one that is taken.
  const add = async (code: string, more = {}) =>
    (
      await ask('71001/custom-driver', {
        body: { name: `Script ${++added}`, code, ...more },
      })
    ).body.result as number;
  return {
    service,
    ask,
    add,
    // Runs a script on a device without linking it there, so no schedule plays a part.
    run: async (code: string, device = UPS, body: object = {}) => {
      const id = await add(code);
      const path = `71001/custom-driver/execution/agent/${SITE}/device/${device}/driver/${id}`;
      return ask(`${path}/get-status`, { body });
    },
    pass: (minutes: number) => {
      time += minutes * MINUTE;
    },
  };
}

test('a run tells what the script showed, and why it failed', async () => {
  const { run, service } = await openLibrary();
  const good = await run(both("console.warn('low'); show('Time left', 90, 'seconds')"));
  expect(good.body).toMatchObject({
    outcome: 'success',
    variables: [{ label: 'Time left', value: '90', unit: 'seconds' }],
  });
  // Warnings stand in the log behind "W: ", as errors stand behind "E: ".
  expect(good.body.log).toContain('W: low');

  // Taken down before the runs, for the last row of the table, which expects a missing device.
  service.records.timeline.takeDown({ id: 20_014, agent_id: SITE });
  // Expected error, body, device and credentials. A row without a device gets the default of run.
  // The sleep of 31 seconds is one more than the timeout of 30 that a script gets when none is
  // sent.
  const failures: [string, string, number?, object?][] = [
    ['GENERIC_ERROR', 'null.watts'],
    ['PARSING_ERROR', "JSON.parse('<html>')"],
    ['TIMEOUT_ERROR', 'while (true);'],
    ['TIMEOUT_ERROR', 'sleep(31)'],
    ['GENERIC_ERROR', 'for (const all = []; ; ) all.push({})'],
    ['REQUIRE_NOT_ALLOWED', "require('fs')"],
    ['IMPORT_NOT_ALLOWED', "import('fs')"],
    ['RESOURCE_UNAVAILABLE', "device.read('/nothing')"],
    ['AUTHENTICATION_ERROR', "device.read('/volumes')", NAS, { username: 'a', password: 'wrong' }],
    ['MISSING_DEVICE_ERROR', '', 20_014],
  ];
  for (const [type, code, device, credentials] of failures) {
    const { body } = await run(both(code), device, { credentials });
    // The code stands on both sides, so that a failed comparison shows which row it was.
    expect([code, body.outcome, body.error_type]).toEqual([code, 'failure', type]);
  }
});

test('the check finds all errors at once, with their lines', async () => {
  const { ask, run } = await openLibrary();
  const code = `import fs from 'fs';
/**
 * @remote_procedure
 * @label Check
 */
function validate() {
  let broken = ;
}`;
  const { body } = await ask('71001/custom-driver/inspection', { body: { code } });
  expect(body.errors.map(({ line }: { line: number }) => line)).toEqual([1, 1, 7]);
  // Where no engine may run, as in the demo.
  expect(checkCode(code, null).errors.map(({ line }) => line)).toEqual([1, 1, 7]);
  // A function with an error in it is still listed, with its label and line.
  expect(body.functions).toMatchObject([
    { name: 'validate', label: 'Check', line: 6, valid: false },
  ]);
  // Code that fails the check is refused with a status, unlike a failure during a run, which comes
  // back as an outcome.
  expect((await run(code)).status).toBe(412);
});

test('a script runs once it is added, stops after three failures, and starts again', async () => {
  const { ask, add, pass, service } = await openLibrary();
  // With credentials_required, a key that is not accepted makes loginOf say "refused"; without it
  // the answer would be "none".
  const id = await add(both("show('Free', device.read('/volumes')[0].free, 'bytes')"), {
    credentials_required: true,
  });
  const device = `71001/custom-driver/agent/${SITE}/device/${NAS}`;
  const onDevice = async () =>
    (await ask(`${device}/association`)).body.find(
      (one: { custom_driver: { id: number } }) => one.custom_driver.id === id,
    );
  const link = `71001/custom-driver/${id}/agent/${SITE}/device/${NAS}/association`;
  const forgetPassword = () => {
    const keys = service.records.devices.of(SITE).get(NAS)?.device_access_keys ?? [];
    for (const key of keys) key.authentication_status = 'WRONG_CREDENTIALS';
  };
  // The sample data can already hold an accepted key for this device, and that would let the
  // script in.
  forgetPassword();
  const refused = await ask(link, {
    body: { credentials: { username: 'admin', password: 'wrong' } },
  });
  // A failed check must leave no link behind.
  expect([refused.status, await onDevice()]).toEqual([412, undefined]);

  const credentials = { username: 'admin', password: 'sample' };
  expect((await ask(link, { body: { credentials } })).status).toBe(201);
  const readings = (await ask(`${device}/variable`)).body.find(
    ({ driver_info }: { driver_info: { driver_id: number } }) => driver_info.driver_id === id,
  );
  expect(Number(readings.variables[0].value)).toBeGreaterThan(0);
  pass(10);
  const { variable } = findVariable(service.records, readings.variables[0].id) ?? {};
  const now = service.records.timeline.lastHeardOf({ id: SITE });
  // One run when added and one every 300 seconds: minutes 0, 5 and 10 make three points.
  expect(variable && pointsOf(variable, now - HOUR, now)).toHaveLength(3);

  forgetPassword();
  // Twenty minutes have room for four runs at that period, enough for the three failures that
  // disable the link.
  pass(20);
  expect((await onDevice()).status).toBe('DISABLED');
  const again = `71001/custom-driver/execution/agent/${SITE}/device/${NAS}/driver/${id}/validate`;
  // A check that succeeds with the right password, and is no dry run, enables the link again.
  await ask(again, { body: { dryRun: false, credentials } });
  expect((await onDevice()).status).toBe('ENABLED');
});

test('the kept results are as the ready-made scripts read now; if not, `npm run demo-fixtures`', async () => {
  expect(kept).toEqual(JSON.parse(keepRuns(await createScriptSandbox())));
});
