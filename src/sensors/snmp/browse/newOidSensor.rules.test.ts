/*
 * Checks that toNewOidSensor adds .0 to the OID of a SCALAR only, puts the row before the name of
 * a COLUMN only, and turns a null description into an empty text.
 */
import { expect, it } from 'vitest';
import { toNewOidSensor } from './newOidSensor';

const uptime = {
  name: 'sysUpTime',
  description: null,
  value_type: 2,
  mib_oid: '1.3.6.1.2.1.1',
};

it.each([
  ['SCALAR', '1.3.6.1.2.1.1.3', '1.3.6.1.2.1.1.3.0', 'sysUpTime'],
  ['COLUMN', '1.3.6.1.2.1.2.2.1.2.12', '1.3.6.1.2.1.2.2.1.2.12', '12 | sysUpTime'],
] as const)('a %s is watched at its own place', (node_type, oid, watched, custom_name) =>
  expect(toNewOidSensor({ ...uptime, node_type, oid })).toEqual({
    ...uptime,
    description: '',
    oid: watched,
    custom_name,
  }),
);
