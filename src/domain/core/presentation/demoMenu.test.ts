import { expect, it } from 'vitest';
import { switchDemoOn } from '@/platform/demo';
import { signInAs } from '../../../../tests/support/sampleSession';
import { store } from '../store';

// The demo stays on as long as the page, so it has this one for itself.
it('offers neither inventory nor dashboards in the demo', async () => {
  const options = { sites: 1, devices: 1 };
  const menu = () => store.getState().side_menu.items;
  await signInAs('owner', options);
  expect(menu()).toMatchObject({ inventoryDashboard: true, monitoringDashboards: true });
  switchDemoOn();
  await signInAs('owner', options);
  expect(menu()).toMatchObject({ inventoryDashboard: false, monitoringDashboards: false });
});
