/*
 * Pins down how rules select entities: single rules and their negations, their combination with
 * AND or OR, the default selection of devices, and what the partner editions hide. The entities
 * are plain objects, so no device service is needed.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { settings } from '@/platform/settings';
import { entitiesService } from './entitiesService';
import type { Rules } from './matchesRules';

/**
 * Both work when taken off the object, because they call each other by the name `entitiesService`
 * and not through `this`.
 */
const { entityMatchesRules, getEntitiesWithRules } = entitiesService;

// The identifier is shared by all tests, and the last one changes it to a partner edition.
afterEach(() => {
  settings.APPLICATION_IDENTIFIER = 'tarvex';
});

const device = {
  vendor: 'Ubiquiti Networks',
  type: { id: 3 },
  details: null,
  protocol: 'IP',
  count: 0,
  name: 'Gateway',
  // Reads `this`, so the rule `isMainDevice: true` holds only if the method is called on the
  // device itself.
  isMainDevice() {
    return this.protocol === 'IP';
  },
};

describe('one rule', () => {
  // Numbers and text are not converted: 3 matches 3 but not '3'. A list needs one match, and its
  // negation needs none, so `!vendor` with 'Apple' and '^Ubiq' fails on the second.
  it.each<[Rules, boolean]>([
    [{ protocol: 'IP' }, true],
    [{ protocol: ['PROXY', 'IP'] }, true],
    [{ '!protocol': 'IP' }, false],
    [{ '!protocol': ['PROXY', 'IP'] }, false],
    [{ 'type.id': 3 }, true],
    [{ 'type.id': '3' }, false],
    [{ count: 0 }, true],
    [{ isMainDevice: true }, true],
    [{ vendor: '^Ubiq' }, true],
    [{ vendor: '^ubiq' }, false],
    [{ '!vendor': '^Ubiq' }, false],
    [{ vendor: ['Apple', '^Ubiq'] }, true],
    [{ '!vendor': ['Apple', '^Ubiq'] }, false],
    [{ '!vendor': ['Apple', '^Sam'] }, true],
    // What is not there fails a rule and passes its negation.
    [{ '!is_blacklisted': true }, true],
    [{ is_blacklisted: false }, false],
    [{ 'details.room': 'Hall' }, false],
    [{ '!details.room': '^Ha' }, true],
    [{ 'type.id.name.length': 1 }, false],
  ])('%o: %s', (rules, holds) => {
    expect(entityMatchesRules(device, rules)).toBe(holds);
    // With a single rule AND and OR have to agree.
    expect(entityMatchesRules(device, rules, true)).toBe(holds);
  });

  it('sees lower case when told, in the field but not in the rule', () => {
    // The vendor is seen as 'ubiquiti networks': '^ubiq' finds it, while '^Ubiq' keeps its capital
    // and can't.
    expect(entityMatchesRules(device, { vendor: ['^ubiq'] }, false, true)).toBe(true);
    expect(entityMatchesRules(device, { vendor: ['^Ubiq'] }, false, true)).toBe(false);
  });
});

it('combines rules with AND or with OR', () => {
  const rules = { protocol: 'IP', name: 'Printer' };
  expect(entityMatchesRules(device, rules, false)).toBe(true);
  expect(entityMatchesRules(device, rules, true)).toBe(false);
  // No rules at all count as fulfilled, even with OR, where nothing has matched.
  expect(entityMatchesRules(device, {}, false)).toBe(true);
});

it('leaves out hidden parts, removed devices and proxies before anything else', () => {
  const devices = [
    { id: 1, protocol: 'IP', isMainDevice: true },
    { id: 2, protocol: 'DUMMY', isMainDevice: true },
    { id: 3, protocol: 'PROXY', isMainDevice: true },
    { id: 4, protocol: 'IP', isMainDevice: false },
    { id: 5, protocol: 'IP', isMainDevice: true, is_blacklisted: true },
  ];
  const preFilter = entitiesService.getDefaultDevicePreFilterRules();
  const shown = getEntitiesWithRules(devices, {}, false, false, preFilter);
  // Device 3 falls by its protocol, 4 because it is no main device and 5 because it is
  // blacklisted. Here `isMainDevice` is a plain value, which a rule reads as well as a method.
  expect(shown).toEqual(devices.slice(0, 2));
});

it('gives a collection back as it is when there is nothing to select by', () => {
  const byId = { 7: { name: 'Family' } };
  expect(getEntitiesWithRules(byId)).toBe(byId);
  // As soon as there is a rule, the result is an array and the ids used as keys are gone.
  expect(getEntitiesWithRules(byId, { name: 'Family' })).toEqual([byId[7]]);
});

it('keeps hidden entities from the partner editions', () => {
  settings.APPLICATION_IDENTIFIER = 'saffron';
  const hidden = { visibility: false };
  const outside = { fromSubnet: true };
  const blacklisted = { is_blacklisted: true };
  for (const entity of [hidden, outside, blacklisted]) {
    expect(entityMatchesRules(entity, {})).toBe(false);
  }
  // Without rules only visibility and subnet are looked at, so the blacklisted entity is still
  // there, although it fails `entityMatchesRules` above.
  expect(getEntitiesWithRules([hidden, outside, blacklisted])).toEqual([blacklisted]);
});
