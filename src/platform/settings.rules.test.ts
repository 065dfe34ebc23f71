/*
 * Checks how deployed globals and defaults merge. The settings are computed when their module
 * loads, so the globals are stubbed first and the module is then imported afresh.
 */
import { afterEach, expect, it, vi } from 'vitest';

afterEach(() => vi.unstubAllGlobals());

it('what a deployment leaves empty has its default where nothing works without it', async () => {
  // An empty `DTOOLS_API` and a false switch survive; the missing `USER_AGENTS_MAX_SIZE` is filled
  // in within the nested object.
  const deployed = {
    APPLICATION_IDENTIFIER: '',
    UNIFI_CLOUD_CONSOLE: '',
    NEW_AGENT_CHECK: 0,
    DTOOLS_API: '',
    CONFIGURATIONS: { USER_AGENTS_DYNAMIC_DATA_POLLING: 0, ENABLE_LLDP_TAB: false },
  };
  for (const [name, value] of Object.entries(deployed)) vi.stubGlobal(name, value);
  vi.resetModules();
  const { settings } = await import('./settings');
  expect(settings).toMatchObject({
    APPLICATION_IDENTIFIER: 'tarvex',
    UNIFI_CLOUD_CONSOLE: 'unifi.ui.com',
    NEW_AGENT_CHECK: 10_000,
    DTOOLS_API: '',
    CONFIGURATIONS: {
      USER_AGENTS_DYNAMIC_DATA_POLLING: 60_000,
      USER_AGENTS_MAX_SIZE: 10_000,
      ENABLE_LLDP_TAB: false,
    },
  });
});
