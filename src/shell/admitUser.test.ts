import { expect, it } from 'vitest';
import { HttpClientService } from '@/api/host/httpClientService';
import { inject } from '@/platform/injector';
import { serveSample } from '../../tests/support/sampleSession';
import { admitUser } from './admitUser';

it('gets at the next navigation what the service refused at the one before', async () => {
  const { failures } = serveSample().records;
  const users = inject('userService');
  await users.login('owner@sample.test', 'sample');
  const state = () => [
    HttpClientService.isRegistered(),
    users.getUser().getEventProfiles() !== undefined,
  ];

  failures.push({ path: '/token-api/', status: 503, times: 2 });
  failures.push({ path: '/event-profile', status: 503, times: 1 });
  await admitUser();
  expect(state()).toEqual([false, false]);
  await admitUser();
  expect(state()).toEqual([true, true]);
});
