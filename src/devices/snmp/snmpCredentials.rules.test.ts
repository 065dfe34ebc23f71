/*
 * Checks the rules by which a form becomes credentials for devices, those become the default of a
 * site, and stored credentials become a form or protocol numbers. The conversions are called
 * directly, without a service or a rendered editor. The last table checks when an editor may be
 * sent. Most cases are rows of input and expected result, so a new rule usually needs just another
 * row.
 */
import { describe, expect, it } from 'vitest';
import { isValidSnmpForm } from './isValidSnmpForm';
import {
  getSnmpInfoFromEntity,
  type SnmpForm,
  toDeviceCredentials,
  toSiteDefault,
  toSnmpForm,
} from './snmpCredentials';

/**
 * `toSnmpForm` takes just the version from these, so an expected 'quiet' or 'loud' has to come
 * from the stored credentials that are passed beside the form.
 */
const STORED = { version: 'V2', snmp_read_community: 'quiet', snmp_write_community: 'loud' };
/**
 * Names no protocol, which makes it `V3_NO_AUTH` until a row adds one.
 */
const user: SnmpForm = { ...toSnmpForm(), version: '3', user: 'monitor' };

describe('what is sent for devices, and for the default of a site', () => {
  // Each row holds a title, the form, what devices get and what the site gets. In the first, the
  // empty read community falls back to 'quiet' while 'louder ' loses its blank. Keys keep theirs,
  // as ' key 1 ' shows. SHA256 is number 4 in both protocol lists, hence 'SHA-256' for the site.
  // Encryption alone still gives `V3_AUTH_PRIV`, because its version is spread last.
  it.each<[string, SnmpForm, object, object]>([
    [
      'communities',
      { ...toSnmpForm(STORED), version: '1', writeCommunity: 'louder ' },
      { version: 'V1', snmp_read_community: 'quiet', snmp_write_community: 'louder' },
      { version: 'V1', read: 'quiet', write: 'louder' },
    ],
    [
      'a user without any key',
      { ...user, user: 'monitor\n', password: 'left over', encryptionKey: 'left over' },
      { version: 'V3_NO_AUTH', username: 'monitor' },
      { version: 'V3_NO_AUTH', username: 'monitor' },
    ],
    [
      'a user with both keys',
      {
        ...user,
        authentication: 'SHA256',
        password: ' key 1 ',
        encryptionType: 'AES',
        encryptionKey: 'key 2',
      },
      {
        version: 'V3_AUTH_PRIV',
        username: 'monitor',
        authentication_protocol: 'SHA256',
        authentication_key: ' key 1 ',
        encryption_protocol: 'AES',
        encryption_key: 'key 2',
      },
      {
        version: 'V3_AUTH_PRIV',
        username: 'monitor',
        authentication_protocol: 'SHA-256',
        authentication_key: ' key 1 ',
        encryption_protocol: 'AES',
        encryption_key: 'key 2',
      },
    ],
    [
      'encryption alone',
      { ...user, encryptionType: 'DES', encryptionKey: 'key 2' },
      {
        version: 'V3_AUTH_PRIV',
        username: 'monitor',
        encryption_protocol: 'DES',
        encryption_key: 'key 2',
      },
      {
        version: 'V3_AUTH_PRIV',
        username: 'monitor',
        encryption_protocol: 'DES',
        encryption_key: 'key 2',
      },
    ],
  ])('%s', (_, form, onDevices, asDefault) => {
    const credentials = toDeviceCredentials(form, STORED);
    expect(credentials).toEqual(onDevices);
    // `toEqual` ignores members that are undefined. A user without authentication gets an
    // undefined `authentication_protocol` here, which the expected objects can therefore leave
    // out.
    expect(toSiteDefault(credentials)).toEqual(asDefault);
  });
});

it('never fills a stored secret in, nor keeps those of a version that is gone', () => {
  expect(JSON.stringify(toSnmpForm(STORED))).not.toMatch(/quiet|loud/);
  // A device with a user that still tells its old communities. On the way back to version 2 they
  // must not be taken up again, so both stay undefined and just the version is left.
  const formerly = { ...STORED, version: 'V3_NO_AUTH', username: 'monitor' };
  expect(toDeviceCredentials({ ...toSnmpForm(formerly), version: '2' }, formerly)).toEqual({
    version: 'V2',
  });
});

// 'V3_AUTH_PRIV' is cut to 'V3', and a protocol becomes its place in the list. No protocol gives
// 0, but an unknown name gives null: 'SHA-256' is how the site spells it, not the devices.
it.each([
  [undefined, { version: undefined, authenticationProtocolId: 0, encryptionProtocolId: 0 }],
  [STORED, { version: 'V2', readCommunity: 'quiet', writeCommunity: 'loud' }],
  [
    { version: 'V3_AUTH_PRIV', authentication_protocol: 'SHA256', encryption_protocol: 'AES256R' },
    { version: 'V3', authenticationProtocolId: 4, encryptionProtocolId: 4 },
  ],
  [{ authentication_protocol: 'SHA-256' }, { authenticationProtocolId: null }],
])('the stored credentials %j are %j in numbers', (stored, info) => {
  expect(getSnmpInfoFromEntity(stored)).toMatchObject(info);
});

// A blank community counts as empty, and a chosen protocol needs its key. A user name alone is
// enough for version 3.
it.each([
  [{ version: 2, readCommunity: 'a', writeCommunity: 'b' }, true],
  [{ version: 2, readCommunity: 'a', writeCommunity: ' ' }, false],
  [{ version: 3, user: 'a' }, true],
  [{ version: 3, user: 'a', authentication: 1 }, false],
  [{ version: 3, user: 'a', authentication: 1, password: 'b', encryptionType: 1 }, false],
])('an editor with %j may be sent: %s', (popupData, expected) => {
  // A function, so that the two forms are separate objects and a mark on one doesn't show on the
  // other.
  const form = () => ({ isValid: true, isSubmitted: false });
  const scope = { popupData, snmpForm12: form(), snmpForm3: form() };
  expect(isValidSnmpForm(scope)).toBe(expected);
  // The form of version 3 is marked as submitted even when it is refused, as in the last two rows.
  expect(scope.snmpForm3.isSubmitted).toBe(popupData.version === 3);
});
