/*
 * Channels of a signed-in owner go through whoIsTold, and only the resulting names are compared,
 * not the icons. The application has to be open first, because the person's own address is read
 * from the user service.
 */
import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import type { CommunicationChannel } from '@/requests/alerts/alertRecords';
import { openApplication } from '../../../tests/support/openApplication';
import { whoIsTold } from './whoIsTold';

const channel = (type: string, description: string, endpoint = description) =>
  ({ id: 1, type, description, endpoint }) as CommunicationChannel;
/**
 * With two arguments the description serves as the endpoint as well.
 */
const room = channel('SLACK', '#network');
const mailbox = channel('EMAIL', 'On call', 'oncall@sample.test');
/**
 * The capital letter is deliberate: an own address is recognised whatever its case.
 */
const own = channel('EMAIL', 'Maria', 'Owner@sample.test');

it('names who is told: oneself first and once, then the others kind by kind', async () => {
  await openApplication('owner', '/alerts', { sites: 1, devices: 1 });
  const names = (...[channels, isToldMyself]: Parameters<typeof whoIsTold>) =>
    whoIsTold(channels, isToldMyself).map(({ name }) => name);
  expect(names([room, mailbox, own])).toEqual(['You', 'On call', '#network']);
  // The channel and the flag both lead to the same person, who is still named once; the next line
  // shows that the flag alone is enough.
  expect(names([room, own], true)).toEqual(['You', '#network']);
  expect(names([room], true)).toEqual(['You', '#network']);
  expect(names([mailbox])).toEqual(['On call']);
  expect(names([])).toEqual([]);
  await inject('userService').logout();
});
