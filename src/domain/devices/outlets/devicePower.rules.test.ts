/*
 * Checks the rules for which outlets can be cycled and for showing and disabling the power, reboot
 * and PoE controls, as tables of cases. The powering function builds a plug and its outlet that
 * allow everything, and a case overrides just what it is about. The PoE cases build their own
 * ports, since poeControl takes hosts and outlets directly.
 */
import { describe, expect, it } from 'vitest';
import { poeControl } from './devicePoe';
import { outletControls, type Powering } from './devicePower';
import { canCycleOutlet, isCyclable } from './outletRights';
import type { Outlet } from './outlets';

type Plug = Powering['plug'] & Parameters<typeof isCyclable>[0];
interface Situation {
  outlet?: Partial<Outlet>;
  plug?: Partial<Plug>;
}

function powering({ outlet, plug }: Situation = {}): Powering & { plug: Plug } {
  // The same object serves as the link's outlet and as the plug's own outlet 1, so an override
  // reaches both sides; only the case with an empty plug.outlet pulls them apart.
  const plugged = { id: '1', type: 'POWER', isOn: true, can_write: true, ...outlet };
  return {
    link: { outlet_id: '1', outlet: plugged },
    plug: {
      isOnline: true,
      isAuthenticated: true,
      typeCapabilities: { cycle: true },
      outlet: { 1: plugged },
      ...plug,
    },
  };
}

const usable = powering();
const ofOfflinePlug = powering({ plug: { isOnline: false } });
/**
 * The explicit undefined matters: left out, isOn would stay true from the defaults.
 */
const onlyCycled = powering({ outlet: { type: 'REBOOTABLE', isOn: undefined } });

describe('a smart plug can cycle', () => {
  it.each<[string, Situation, boolean]>([
    ['an outlet that is on', {}, true],
    ['no outlet that is off', { outlet: { isOn: false } }, false],
    ['no outlet that it may not switch', { outlet: { can_write: false } }, false],
    ['nothing when its type does not know how', { plug: { typeCapabilities: {} } }, false],
    [
      'nothing before its type is known',
      { plug: { typeCapabilities: undefined, rebootable_outlet: true } },
      false,
    ],
    [
      'an outlet without a switch',
      {
        outlet: { type: 'REBOOTABLE', isOn: undefined },
        plug: { typeCapabilities: {}, rebootable_outlet: true },
      },
      true,
    ],
  ])('%s', (_, situation, can) => {
    const { plug, link } = powering(situation);
    // Only an exact true counts as able; the check on the unlocked host below compares the raw
    // results.
    expect(isCyclable(plug, link.outlet) === true).toBe(can);
    const host = { ...plug, isUnlocked: true };
    expect(canCycleOutlet(host, link.outlet)).toBe(isCyclable(plug, link.outlet));
    const isLocked = canCycleOutlet({ ...host, isUnlocked: false }, link.outlet) !== true;
    // A lock stops an outlet of type POWER but not a REBOOTABLE one: in the first case can is true
    // and the type is POWER, so the lock holds; in the last case the outlet stays cyclable.
    expect(isLocked).toBe(!can || link.outlet.type !== 'REBOOTABLE');
  });
});

describe('power and reboot controls', () => {
  // isDisabled is for the reboot control, powerDisabled for the power switch; an outlet that is
  // off can be switched on but not cycled.
  const off = { isDisabled: true, powerDisabled: true };
  const on = { isDisabled: false, powerDisabled: false };
  it.each([
    ['hidden without an outlet', [], { powerVisible: false, ...off }],
    ['usable through one of two outlets', [ofOfflinePlug, usable], { powerVisible: true, ...on }],
    [
      'disabled when no outlet can do it',
      [ofOfflinePlug, ofOfflinePlug],
      { powerVisible: true, ...off },
    ],
    [
      'reboot alone, where an outlet is only cycled',
      [onlyCycled],
      { powerVisible: false, isDisabled: false, powerDisabled: true },
    ],
    [
      'disabled while the outlet switches',
      [powering({ outlet: { switching: true } })],
      { powerVisible: true, ...off },
    ],
    [
      'power alone, while the outlet is off',
      [powering({ outlet: { isOn: false } })],
      { powerVisible: true, isDisabled: true, powerDisabled: false },
    ],
    [
      'disabled behind a locked plug',
      [powering({ plug: { isAuthenticated: false } })],
      { powerVisible: true, ...off },
    ],
    [
      'disabled when the plug forgot the outlet',
      [powering({ plug: { outlet: {} } })],
      { powerVisible: true, ...off },
    ],
  ])('are %s', (_, outlets, controls) => {
    expect(outletControls(outlets)).toEqual(controls);
  });
});

describe('the control of a PoE port', () => {
  const host = { isPoeSwitch: true, isOnline: true, isAuthenticatedForGenericPurpose: true };
  const outlet = { id: '3', type: 'POE', isOn: true, can_write: true };
  const usable = { host, outlet };
  const switching = { host, outlet: { ...outlet, switching: true } };
  const ofOtherSwitch = { outlet, host: { ...host, isPoeSwitch: false } };
  // Visible and disabled are worked out apart: canSwitch asks neither for isPoeSwitch nor for
  // mayAct, so a hidden control can still have poeOnOffDisabled false, as with ofOtherSwitch.
  it.each([
    ['works', [usable], true, true, false],
    ['works through one port of two', [switching, usable], true, true, false],
    ['waits while the port switches', [switching], true, true, true],
    ['is hidden on a switch without PoE', [ofOtherSwitch], true, false, false],
    ['is hidden on a port without an outlet', [{ host }], true, false, true],
    ['is hidden from those who may not act', [usable], false, false, false],
  ])('%s', (_, ports, mayAct, poeOnOffVisible, poeOnOffDisabled) => {
    expect(poeControl(ports, mayAct)).toEqual({ poeOnOffVisible, poeOnOffDisabled });
  });
});
