import { afterEach, expect, test, vi } from 'vitest';
import { User } from '@/domain/people/User';
import { inject } from '@/platform/injector';
import { settings } from '@/platform/settings';
import '../../tests/support/sampleSession';

const PEOPLE = {
  partner: new User({ id: 1, name: 'a@partner.test', type: 'PARTNER' }),
  customer: new User({ id: 2, name: 'a@home.test', type: 'CUSTOMER' }),
  saffronCustomer: new User({
    id: 3,
    name: 'a@home.test',
    type: 'CUSTOMER',
    membership: { program: 'saffron' },
  }),
  boxOwner: new User({
    id: 4,
    name: 'a@home.test',
    type: 'STANDARD',
    membership: { program: 'norbek' },
  }),
  staff: new User({ id: 5, name: 'a@Operator.test', type: 'CUSTOMER' }),
  pretender: new User({ id: 6, name: 'a@operator.test.evil.test', type: 'CUSTOMER' }),
};

afterEach(() => document.documentElement.removeAttribute('application'));

test.each([
  ['tarvex', undefined, ['partner', 'staff']],
  ['portal', undefined, ['partner', 'staff']],
  ['yarp', 'cobalt', ['customer', 'staff', 'pretender']],
  ['yarp', 'saffron', ['saffronCustomer', 'staff']],
  ['yarp', 'norbek', ['boxOwner', 'staff']],
  ['yarp', undefined, ['staff']],
  ['unknown', undefined, ['staff']],
])('the application %s, edition %s, admits %s', (shell, edition, admitted) => {
  settings.STAFF_MAIL_DOMAIN = 'operator.test';
  document.documentElement.setAttribute('application', shell);
  const getUser = vi.spyOn(inject('userService'), 'getUser');
  const names = Object.entries(PEOPLE).filter(([, person]) => {
    getUser.mockReturnValue(person);
    return inject('aclService').canAccess(edition);
  });
  expect(names.map(([name]) => name)).toEqual(admitted);
});
