/*
 * Opens the preview popup for a saved filter of sites, then for one of devices, and checks the
 * text of the rows. Sample records are changed before the popup is drawn, so that the expected
 * words and addresses are known.
 */
import { render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { expect, it } from 'vitest';
import { store } from '@/domain/core/store';
import { Layers } from '@/kit/layers/Layers';
import { openLayer } from '@/kit/layers/openLayer';
import { signInAs } from '../../../tests/support/sampleSession';
import { PreviewEntitiesPopup } from './PreviewEntitiesPopup';

it('what a saved filter matches is told in words, with whole addresses or none', async () => {
  const { records } = await signInAs('owner', { sites: 1, devices: 1 });
  const [site] = records.sites.values();
  const [device] = records.devices.of(site?.id ?? 0).values();
  if (!site || !device) throw new Error('There is nothing to match');
  // Both records get an IPv6 address, since the two kinds of row treat it differently: a site
  // shows it whole, a device leaves it out.
  Object.assign(site, { platform: 'syno', ip_address: 'fe80::1' });
  device.ip_addresses = ['fe80::2'];
  render(
    <Provider store={store}>
      <Layers />
    </Provider>,
  );
  // No conditions, so the rule itself rules out neither record.
  const rule_filter = { fields: [] };
  openLayer(PreviewEntitiesPopup, { filter: { name: 'Sites', entity_name: 'AGENT', rule_filter } });
  const shownSite = await screen.findByTestId('preview-popup-sites');
  expect(shownSite.textContent).toContain('Synology');
  expect(shownSite.textContent).toContain('fe80::1');
  expect(shownSite.textContent).not.toContain('fe80::1.');
  openLayer(PreviewEntitiesPopup, { filter: { name: 'All', entity_name: 'DEVICE', rule_filter } });
  const shownDevice = await screen.findByTestId('preview-popup-devices');
  expect(shownDevice.textContent).toContain(device.name);
  // A device row shows an address only if it has four parts between dots, so not even a piece of
  // this one may appear.
  expect(shownDevice.textContent).not.toContain('fe80');
});
