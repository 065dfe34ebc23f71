import { expect, it } from 'vitest';
import { systemUse } from './systemUse';

it.each([
  [undefined, { cpu: 0, memory: 0 }],
  [{ cpuinfo: { idle: 97.5 } }, { cpu: 2.5, memory: 0 }],
  [{ meminfo: { used: 1, total: 3 } }, { cpu: 0, memory: 33 }],
  [{ meminfo: { used: 512, total: 0 } }, { cpu: 0, memory: 0 }],
])('%o is %o', (system_info, use) => {
  expect(systemUse({ system_info })).toEqual(use);
});
