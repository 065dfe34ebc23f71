import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { serveSample } from '../../tests/support/sampleSession';
import { admitUser } from './admitUser';

it('gets at the next navigation what the service refused at the one before', async () => {
  const { failures } = serveSample().records;
  failures.push({ path: '/event-profile', status: 503, times: 1 });
  const users = inject('userService');
  await users.login('owner@sample.test', 'sample');
  await admitUser();
  await admitUser();
  expect(users.getUser().getEventProfiles()).toBeDefined();
});
