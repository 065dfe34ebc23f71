/*
 * Checks which addresses the variable requests go to, and that a path can not lead out of its
 * device. `signInAs` sets the user whose id, 71001, stands in the addresses. `keepRequests`
 * gathers what is sent into `sent`, and a test replaces `answer` before it asks when it needs
 * another reply.
 */
import { beforeAll, beforeEach, expect, it } from 'vitest';
import { AddressError } from '@/api/address';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { deviceVariableApi, getVariableHistory } from './variableRequests';

let sent: string[];
let answer: () => Response;

beforeAll(() => signInAs('owner'));
beforeEach(() => {
  // Makes a new response for each request, since the body of a response can be read just once.
  answer = () => new Response('null');
  // The arrow looks `answer` up at each request. Passing `answer` itself would hold on to the
  // first reply, whatever a test assigns later.
  sent = keepRequests(() => answer());
});

it('asks the service that keeps the variables, from one whole second to another', async () => {
  answer = () => new Response('[]');
  await deviceVariableApi.getDeviceVariable(7, 3, 'software/os');
  expect(sent[0]).toMatch(
    /\/variable-api\/v1\/user\/71001\/agent\/7\/device\/3\/variable\/software\/os$/,
  );
  answer = () => new Response('null');
  // 1000.6 seconds round up to 1001 and 2000.4 down to 2000. The null body becomes an empty list.
  expect(await getVariableHistory(7, 9, 1_000_600, 2_000_400)).toEqual([]);
  expect(sent[1]).toMatch(/\/user\/71001\/variable\/9\/history\?from=1001&to=2000$/);
});

it('finds the values of a script, and what is to be deleted, by their paths', async () => {
  const path = 'custom_driver/9/UPS load';
  await deviceVariableApi.getCustomDriverDeviceVariableHistoryWithTimeStamp(7, 3, 10, 20, path);
  await deviceVariableApi.deleteDeviceVariable(7, 3, path);
  const variable = '/device/3/variable/custom_driver/9/UPS%20load';
  expect(sent[0]?.endsWith(`${variable}/history?from=10&to=20`)).toBe(true);
  expect(sent[1]).toMatch(/^DELETE .*variable-api/);
  expect(sent[1]?.endsWith(variable)).toBe(true);
});

it('never leaves the variables of the device', async () => {
  // Being async, it turns an error thrown while the address is built into a rejection, which
  // `rejects` can catch.
  const leave = async () => deviceVariableApi.getDeviceVariableTree(7, 3, 'system/../../..');
  await expect(leave()).rejects.toThrow(AddressError);
  expect(sent).toEqual([]);
});
