/*
 * Checks that column filters of sites and devices survive being saved: ruleOf turns a filter into
 * a rule, and filtersOf has to turn that rule back into the same filter. Two tables of cases drive
 * this, one for each entity, and a further test demands a case for every column. The rest feeds in
 * rules directly, among them contradictory ones and ones about things that are gone, and checks
 * the filters, the words and the removable lines made from them.
 */
import { describe, expect, it } from 'vitest';
import type { Condition } from '@/requests/search/condition';
import { deviceColumns } from '../devices/deviceColumns';
import type { Names } from '../searchColumn';
import { siteColumns } from '../sites/siteColumns';
import { customFilterFormatter } from './customFilterFormatter';
import { filtersOf, ruleOf } from './savedRule';

/**
 * Looks names up in small tables. An id that isn't in them gives undefined, which is how the tests
 * below play a thing that is gone, such as type 99 or alert profile 5. Object keys are strings, so
 * 7 and '7' find the same site.
 */
const names: Names = {
  site: (id) => ({ 7: 'Harbour Clinic', 8: 'Kestrel Hotel' })[id],
  alertProfile: (id) => ({ 901: 'Site down', 902: 'Clinics' })[id],
  deviceType: (id) => ({ 3: 'Switch', 50: 'Camera' })[id],
  typeGroup: (id) => ({ 3: '1', 50: '2' })[id],
  integrationKind: (name) => ({ ITGLUE: 'DOCUMENTATION_SYSTEM' })[name],
  isKeeper: (name) => name === 'Anna',
};

/**
 * Spells out the shape that configured() in chosenRule builds, so a change of that shape shows up
 * here.
 */
const one = (word: string) => ({ CONFIGURATION: { CONFIGURATION: word } });
const oneOf = (field: string, ...values: (string | number)[]): Condition => ({ field, values });
const isNull = (field: string): Condition => ({ field, operation: 'IS_NULL' });
const equals = (field: string, value: string): Condition => ({ field, values: [value] });
/**
 * More than 0 means that there is at least one; none() below is the opposite. The limit is the
 * string '0', and toEqual would not accept the number.
 */
const above = (field: string): Condition => ({ field, values: ['0'], operation: 'GREATER_THAN' });
const none = (field: string): Condition => ({
  field,
  values: ['0'],
  operation: 'NOT_GREATER_THAN',
});

/**
 * The value is both what goes in and what has to come out again, so write it exactly as filtersOf
 * returns it. The first two places also fill the title of the test.
 */
type Case = [column: string, value: unknown, rule: Condition[][]];

/**
 * A general choice gives way to a closer one: WITH_ISSUES alone asks for a total above 0, but with
 * two kinds chosen the total is gone and each kind has its own condition, both in one inner list.
 * Site ids are saved as strings, alert profiles as numbers.
 */
const sites: Case[] = [
  ['display_name', { CONTENT: { 7: '7', 8: '8' } }, [[oneOf('id', '7', '8')]]],
  ['status', 'OFFLINE', [[equals('status.value', 'OFFLINE')]]],
  [
    'importantDevicesOffline',
    'WITH_IMPORTANT_OFFLINE',
    [[above('counters.important_devices_offline')]],
  ],
  ['networkInterfaces', 'WITH_ISSUES', [[equals('network_interfaces.partially_scanned', 'true')]]],
  ['softwareIntegrations', one('NO_INTEGRATIONS'), [[none('counters.software_integrations')]]],
  [
    'softwareIntegrations',
    { ...one('ALL'), DOCUMENTATION_SYSTEM: { ITGLUE: true } },
    [[oneOf('software_integrations', 'ITGLUE')]],
  ],
  ['securityIssues', one('WITH_ISSUES'), [[above('counters.security_issues.total')]]],
  [
    'securityIssues',
    { ...one('WITH_ISSUES'), securityIssues: { tcpOpenPort: true, upnpPortForwarding: true } },
    [
      [
        above('counters.security_issues.tcp_open_port'),
        above('counters.security_issues.upnp_port_forwarding'),
      ],
    ],
  ],
  ['alertsProfiles', one('NO_ALERTS'), [[isNull('event_profile_ids')]]],
  [
    'alertsProfiles',
    { ...one('ALL'), CONTENT: { 'Site down': 901, Clinics: 902 } },
    [[oneOf('event_profile_ids', 901, 902)]],
  ],
  ['keeper.name', one('NOT_SET'), [[isNull('keeper.name')]]],
  ['keeper.name', { ...one('ALL'), CONTENT: { Anna: 'Anna' } }, [[oneOf('keeper.name', 'Anna')]]],
  ['organization.name', 'Hotels', [[equals('organization.name', 'Hotels')]]],
  [
    'customerIDEmail',
    'C-12',
    [[equals('installation_info.customer_id', 'C-12'), equals('installation_info.email', 'C-12')]],
  ],
  ['installation_info.contract_id', '5', [[equals('installation_info.contract_id', '5')]]],
  ['ipMAC', '10.0', [[equals('ip_address', '10.0'), equals('hw_address', '10.0')]]],
  ['teamLicenceOwner', 'owner@', [[equals('licence.owner.name', 'owner@')]]],
];

/**
 * Some values change on the way: NO_TAGS is saved as FLOATING. The groups of deviceType are not
 * saved at all: the rule holds 3 and 50, and typeGroup puts them back under 1 and 2. Integrations
 * make two inner lists, the services first and then the status.
 */
const devices: Case[] = [
  ['agentName', { ...one('ALL'), CONTENT: { 7: '7' } }, [[oneOf('agent_id', '7')]]],
  ['agentName', { ...one('ONLINE'), CONTENT: {} }, [[oneOf('agent_status', 'ONLINE')]]],
  ['name', 'camera', [[equals('name', 'camera')]]],
  ['status', 'ONLINE', [[equals('status', 'ONLINE')]]],
  ['deviceType', { 1: { 3: 3 }, 2: { 50: 50 } }, [[oneOf('type.id', 3, 50)]]],
  ['serial', 'XY', [[equals('details.serial', 'XY')]]],
  ['makeModel', 'Cisco', [[equals('vendor', 'Cisco'), equals('model', 'Cisco')]]],
  ['ipMAC', '10.0', [[equals('ip_addresses', '10.0'), equals('hw_address', '10.0')]]],
  ['locationZone', 'Lobby', [[equals('details.room', 'Lobby'), equals('details.zone', 'Lobby')]]],
  ['importance', 'VITAL', [[equals('importance', 'VITAL')]]],
  ['importance', 'NO_TAGS', [[equals('importance', 'FLOATING')]]],
  [
    'setup_integrations',
    { statusGroup: { status: 'LOCKED' }, services: { SNMP: 'SNMP_MANAGEMENT' } },
    [
      [oneOf('setup_integrations.type', 'SNMP_MANAGEMENT')],
      [oneOf('setup_integrations.status', 'LOCKED')],
    ],
  ],
  ['sensors', one('NO_SENSORS'), [[none('counters.sensor_total')]]],
  [
    'sensors',
    { ...one('ALL'), SENSORS: { 'TCP services': 'sensor_tcp', Scripts: 'sensor_custom_driver' } },
    [[above('counters.sensor_tcp'), above('counters.sensor_custom_driver')]],
  ],
  ['alertsProfiles', one('NO_ALERTS'), [[isNull('event_profile_ids')]]],
];

describe.each([
  ['sites', siteColumns(), sites],
  ['devices', deviceColumns, devices],
])('%s', (_entity, columns, cases) => {
  it.each(cases)('%s filtered by %j is saved, and read again', (id, value, fields) => {
    const rule = ruleOf([{ id, value }], columns);
    expect(rule).toEqual({ fields });
    // All columns read the rule, so this also fails if a second column takes the condition for its
    // own.
    expect(filtersOf(rule, columns, names)).toEqual([{ id, value }]);
  });

  it('has a case for every column', () => {
    // Compared as sets, since a column may have several cases. It fails for a new column without a
    // case and for a case whose column is gone.
    expect(new Set(cases.map(([id]) => id))).toEqual(new Set(columns.map(({ id }) => id)));
  });
});

it('searches for what was typed without the blanks around it', () => {
  const filters = [
    { id: 'name', value: ' front door ' },
    { id: 'serial', value: ' ' },
  ];
  // The serial was nothing but blanks, so it leaves no condition behind, not even an empty one.
  expect(ruleOf(filters, deviceColumns)).toEqual({ fields: [[equals('name', 'front door')]] });
});

// Of profiles 901 and 5 only 901 has a name, so 5 is left out; with type 99 nothing remains, and
// the filter goes altogether. Two values in ip_addresses are not one address to type, so the field
// shows 'AA' from hw_address.
it.each<[what: string, rule: Condition[], filters: object]>([
  [
    'no sensors, whatever else is asked of them',
    [none('counters.sensor_total'), above('counters.sensor_tcp')],
    { sensors: one('NO_SENSORS') },
  ],
  ['nothing of a number of sensors', [above('counters.sensor_total')], {}],
  ['nothing of other limits', [{ ...above('counters.sensor_tcp'), values: ['0', '1'] }], {}],
  ['nothing of types that are gone', [oneOf('type.id', 99)], {}],
  [
    'alerts without those that are gone',
    [oneOf('event_profile_ids', 901, 5)],
    { alertsProfiles: { ...one('ALL'), CONTENT: { 'Site down': 901 } } },
  ],
  ['the later of two conditions', [equals('name', 'a'), equals('name', 'b')], { name: 'b' }],
  [
    'the address that is one',
    [oneOf('ip_addresses', '1', '2'), equals('hw_address', 'AA')],
    { ipMAC: 'AA' },
  ],
])('reads %s', (_what, rule, filters) => {
  // Here each condition gets an inner list of its own, unlike in the cases above, where several
  // can share one.
  const read = filtersOf({ fields: rule.map((condition) => [condition]) }, deviceColumns, names);
  expect(Object.fromEntries(read.map(({ id, value }) => [id, value]))).toEqual(filters);
});

// The order is that of the columns, not of the rule: type.id comes first in the first rule, but
// Status is said first. Two types shrink to "Several values", and a site without a name is not
// mentioned at all.
it.each<[rule: Condition[], labels: string, lines: string[]]>([
  [
    [oneOf('type.id', 3, 50), equals('status', 'OFFLINE')],
    'Status, Type',
    ['Status: Offline', 'Type: Several values'],
  ],
  [[oneOf('agent_status', 'ONLINE')], 'Site', ['Site: ONLINE']],
  [
    [oneOf('agent_id', 7), oneOf('agent_status', 'ONLINE')],
    'Site',
    ['Site: Harbour Clinic - ONLINE'],
  ],
  [[oneOf('agent_id', 99)], '', []],
  [[oneOf('setup_integrations.status', 'LOCKED')], 'Integrations', ['Integrations: Locked']],
  [[equals('importance', 'FLOATING')], 'Importance', ['Importance: Not important']],
  [[above('counters.sensor_tcp')], 'Sensors', ['Sensors: TCP services']],
  [[], '', []],
])('says in words what %j selects', (rule, labels, lines) => {
  const saved = { filters: { fields: [rule] }, entity: 'DEVICE' as const, names };
  expect(customFilterFormatter({ ...saved, layout: 'ONLY_FIELD_LABEL' })).toBe(labels);
  expect(customFilterFormatter({ ...saved, layout: 'FIELD_LABEL_WITH_VALUES' })).toEqual(lines);
});

it('shows each value of a saved rule on a line that can take it away', () => {
  // The two conditions contradict each other, yet each must get its own line, or people could not
  // take one of them away. filterIds says which field a line stands for.
  const rule = [none('counters.software_integrations'), oneOf('software_integrations', 'ITGLUE')];
  // Every column is asked, so the expected rows also show that no other column answers to these
  // fields.
  const rows = siteColumns().flatMap((column) => column.rows(rule, names));
  expect(rows).toEqual([
    {
      label: 'Integrations',
      values: [{ filterIds: ['counters.software_integrations'], text: 'Without integrations' }],
    },
    {
      label: 'Integrations',
      values: [{ filterIds: ['software_integrations'], value: 'ITGLUE', text: 'IT Glue' }],
    },
  ]);
});
