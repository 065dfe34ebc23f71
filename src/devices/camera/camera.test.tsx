/*
 * Tests the camera tab from its plain calculations up to the running application. The first tests
 * give cameraCapabilities and calculateLowerResolution made-up details. The others go through
 * openCamera, which opens a site with sample devices and returns the site, the camera and its
 * first access key, so that a test can change these and press the buttons again. The tests of the
 * screen log out at the end.
 */
import { screen, waitFor, within } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { afterEach, expect, it, vi } from 'vitest';
import { inject } from '@/platform/injector';
import { openApplication } from '../../../tests/support/openApplication';
import { calculateLowerResolution, cameraCapabilities } from './cameraDetails';

const SITE = 107_001;
const person = userEvent.setup();

afterEach(() => vi.restoreAllMocks());

// A zero in the newer place is a real count and beats the older 2. A -1 is no count, so the older
// 2 is used; where the older one is -1 too, the list stays empty and count is undefined.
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
  // Neither 'unused', which has no size, nor 'broken', whose missing height counts as 0, takes
  // part. Of the others 640 x 480 = 307200 is less than 1280 x 720 = 921600.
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

async function openCamera() {
  const { records } = await openApplication('owner', `/site/${SITE}/devices`, {
    sites: 1,
    devices: 80,
  });
  // The camera has to count as there, because otherwise a press ends before mayLook is asked.
  const camera = [...records.devices.of(SITE).values()].find(
    (device) => device.internal_type === 50 && records.timeline.isHeard(device),
  );
  const site = inject('agentService').getCurrentAgent();
  const [key] = camera?.device_access_keys ?? [];
  if (!site || !camera || !key) throw new Error('There is no camera');
  const target = { agentId: SITE, device_id: camera.id, tab: 'camera' };
  inject('router').stateService.go('app.agent.detail', target);
  await screen.findByRole('heading', { name: 'Picture' });
  return { site, camera, key };
}

/** What the loader says in turns. */
const BUSY = /^(Loading|Asking the camera|Connecting to the camera|Please wait)\.\.\.$/;
const press = async (name: string) => person.click(await screen.findByRole('button', { name }));

it('shows a picture only to those who may look, and says why not', async () => {
  const { site, camera, key } = await openCamera();
  vi.spyOn(URL, 'createObjectURL').mockReturnValue('blob:picture');
  const { access_right, installation_info } = site;

  // The key belongs to the record of the service, so the device is fetched again before the page
  // can know of the change.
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

  // The right has to be restored first: mayLook checks the ownership before the e-mail, and would
  // show the former notice again.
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

it('shows no live picture to somebody who has gone elsewhere meanwhile', async () => {
  const { site, camera, key } = await openCamera();
  key.authentication_status = 'AUTHENTICATED';
  await inject('deviceService').fetchDevice(camera.id, true);
  site.installation_info = { ...site.installation_info, email: 'anna@sample.test' };
  const ask = globalThis.fetch;
  let connect = () => {};
  vi.stubGlobal('fetch', async (url: string, init?: RequestInit) => {
    // Holds back just the request that opens the connection, until connect is called; everything
    // else goes through to the former fetch.
    if (String(url).endsWith('/c2e') && init?.method === 'POST') {
      await new Promise<void>((resolve) => {
        connect = resolve;
      });
    }
    return ask(url, init);
  });
  await press('Watch live');
  // The button on the tab and the one in the privacy popup have the same text, so the search is
  // limited to the dialog.
  await person.click(within(await screen.findByRole('dialog')).getByText('Watch live'));
  await screen.findByText(BUSY);

  await inject('router').stateService.go('app.agent.devices', { agentId: SITE });
  await waitFor(() => expect(screen.queryByText(BUSY)).toBeNull());
  connect();
  // The session is saved even though the person has left. Waiting for it shows that the answer has
  // been dealt with, without which the next check could pass too early.
  await waitFor(() => expect(Object.keys(localStorage).join()).toContain('.c2eonvif'));
  expect(screen.queryByText(/^Live picture of/)).toBeNull();
  await inject('userService').logout();
});
