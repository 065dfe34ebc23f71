/*
 * Pins down what the reader of exported device files accepts. Text that holds no device gives
 * undefined as a whole, while a bad field inside a device is dropped alone and the rest is kept.
 * Most cases go through read, which turns a plain object into the JSON text that readConfiguration
 * expects.
 */
import { describe, expect, it } from 'vitest';
import { readConfiguration } from './configurationFile';

const read = (file: unknown) => readConfiguration(JSON.stringify(file));

describe('a configuration file', () => {
  it.each([
    ['no JSON', 'name;type'],
    ['only a text', '"data"'],
    ['nothing', 'null'],
    ['no device', '{"version":"1.0"}'],
    ['a list of texts', '{"data":"Printer"}'],
  ])('is none when it holds %s', (_, text) => {
    // JSON that parses is not enough: data has to be an object, so the text "Printer" under data
    // counts as no device.
    expect(readConfiguration(text)).toBeUndefined();
  });

  it('is read field by field, and only where a field holds what it has to', () => {
    // JSON.parse makes __proto__ an own field here; in an object literal it would set the
    // prototype and never reach the written text.
    const hostile = JSON.parse('{"__proto__":{"isAdmin":true},"name":["x"],"vendor":"Brother"}');
    const sensors = [{ oid: '1.3.6' }, null, { oid: 7 }, 'text'];
    const services = [
      { service_id: 4, port: 22 },
      { service_id: '4', port: 22 },
    ];
    const file = read({
      data: { ...hostile, oid_sensors: sensors, tcp_services: services, event_profile_ids: 'all' },
    });
    expect(file?.template).toMatchObject({
      name: undefined,
      vendor: 'Brother',
      oid_sensors: [{ oid: '1.3.6' }],
      tcp_services: [{ service_id: 4, port: 22 }],
      sharedAlertIds: [],
    });
    expect(file?.template).not.toHaveProperty('isAdmin');
    expect({}).not.toHaveProperty('isAdmin');
  });

  it('gives no value that a device can not have', () => {
    // Every value has the right kind but the wrong range or form, such as a port above 65535 or a
    // room of blanks.
    const file = read({
      data: {
        importance: 'URGENT',
        has_custom_offline: true,
        grace_period: -5,
        oid_sensors: [{ oid: 'sysName' }],
        tcp_services: [{ service_id: 4, port: 99_999_999 }],
        details: { room: '  ' },
      },
    });
    expect(file?.template).toMatchObject({
      importance: undefined,
      grace_period: undefined,
      room: undefined,
      oid_sensors: [],
      tcp_services: [],
    });
  });

  it.each([
    [{ personal_alert: { id: 1 } }, true],
    [{ personal_alert: { id: 0 } }, false],
    [{ personal_alert: null }, false],
    [{ personal_alert: {} }, undefined],
    [{ personal_alert: 'on' }, undefined],
    [{}, undefined],
  ])('with %j says of the standard alert: %s', (data, isOn) => {
    expect(read({ data })?.template.hasStandardAlert).toBe(isOn);
  });

  it.each([
    ['1.0', false],
    ['1.1', true],
    ['10.0', true],
    [undefined, false],
  ])('of version %s is newer than what is known: %s', (version, isNewer) => {
    // A file without a version is compared as an empty text and does not count as newer.
    expect(read({ version, data: {} })?.isNewer).toBe(isNewer);
  });
});
