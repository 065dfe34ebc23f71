import { screen, waitFor } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';
import { calculateLowerResolution, cameraCapabilities } from './cameraDetails';

const SITE = 107_001;
const person = userEvent.setup();

afterEach(() => vi.restoreAllMocks());

it.each([
  [{ VideoSources: 2, extension: { deviceIO: { videoSources: 0 } } }, 0],
  [{ VideoSources: 2, extension: { deviceIO: { videoSources: -1 } } }, 2],
  [{ VideoSources: 2 }, 2],
  [{ VideoSources: -1 }, undefined],
  [null, undefined],
])('of %j it has %s video sources', (capabilities, count) => {
  expect(cameraCapabilities({ details: { capabilities } })[0]?.count).toBe(count);
});

it('plays the smallest picture that the camera sends', () => {
  const profiles = ['main', 'unused', 'small', 'broken'].map((token) => ({ token }));
  const activeSources = {
    main: { width: 1280, height: 720 },
    small: { width: 640, height: 480 },
    broken: { width: 10 },
  };
  const smallest = { width: 640, height: 480 };
  expect(calculateLowerResolution({ details: { profiles, activeSources } })).toEqual(smallest);
  expect(calculateLowerResolution({ details: null })).toBeUndefined();
});

it('shows a picture only to those who may look, and says why not', async () => {
  const { records } = await openApplication('owner', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 80,
  });
  const camera = [...records.devices.of(SITE).values()].find(
    (device) => device.internal_type === 50 && records.timeline.isHeard(device),
  );
  vi.spyOn(URL, 'createObjectURL').mockReturnValue('blob:picture');
  const site = inject('agentService').getCurrentAgent();
  const [key] = camera?.device_access_keys ?? [];
  if (!site || !camera || !key) throw new Error('There is no camera');
  const target = { agentId: SITE, device_id: camera.id, tab: 'camera' };
  inject('router').stateService.go('app.agent.detail', target);
  const { access_right, installation_info } = site;
  const press = async (name: string) => person.click(await screen.findByRole('button', { name }));

  await screen.findByRole('heading', { name: 'Picture' });
  key.authentication_status = 'REQUIRED';
  await inject('deviceService').fetchDevice(camera.id, true);
  await press('Take a snapshot');
  await screen.findByText(`Unlock ${camera.name}?`);
  await press('Cancel');

  key.authentication_status = 'AUTHENTICATED';
  await inject('deviceService').fetchDevice(camera.id, true);
  site.access_right = { ...access_right, status: 'GRANTED' };
  await press('Take a snapshot');
  await screen.findByText('Only the owner may look');
  await press('OK');

  site.access_right = access_right;
  site.installation_info = { ...installation_info, email: '' };
  await press('Take a snapshot');
  await screen.findByText('The customer has no e-mail');
  await press('OK');

  site.installation_info = { ...installation_info, email: 'anna@sample.test' };
  await press('Take a snapshot');
  await press('Take the snapshot');
  const picture = await screen.findByRole('img', { name: /^What Camera/ });
  await waitFor(() => expect(picture.getAttribute('src')).toBe('blob:picture'));
  await inject('userService').logout();
});
