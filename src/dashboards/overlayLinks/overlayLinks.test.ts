/*
 * Checks which devices are picked for linking, how refusals are sorted by kind, and that a call
 * without devices or filter sends nothing. The tests share one signed-in session and its records,
 * and the middle one links the same devices twice, so its second half depends on what the first
 * has stored.
 */
import { beforeAll, expect, it } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { tellAsTexts } from '../../../tests/support/tellAsTexts';
import { addOverlayLinksToDevices } from './addOverlayLinksToDevices';
import { getDeviceNotLinkedToOverlay } from './getDeviceNotLinkedToOverlay';

const ENVIRONMENT = 2;
const [CLINIC, FULL_SITE, OLD_SITE] = [107_001, 107_003, 107_006];

let records: Awaited<ReturnType<typeof signInAs>>['records'];
beforeAll(async () => {
  ({ records } = await signInAs('owner', { sites: 6 }));
  tellAsTexts('/graphql', 'device_id', 'device_ids', 'agent_id');
});

it('a device with several rows is linked once, whatever kind of number the overlay has', () => {
  // Device 1 counts as linked although its overlay id is a string, because both ids go through
  // Number. Device 2 has two rows and comes out once; null for device 3 means not linked.
  const devices = [
    { id: 1, mib_overlay: [{ id: '12', is_linked: true }] },
    { id: 2, mib_overlay: [{ id: 12, is_linked: false }] },
    { id: 2, mib_overlay: [{ id: 12, is_linked: false }] },
    { id: 3, mib_overlay: null },
  ];
  expect(getDeviceNotLinkedToOverlay({ devices, overlayId: 12 })).toEqual([2, 3]);
});

it('links what the sites take, and tells apart why others refuse', async () => {
  const unlinked = (siteId: number) =>
    [...records.devices.of(siteId).values()].filter((one) => !one.overlayLinks().has(ENVIRONMENT));
  // Up to two devices of each site that lack the overlay; the counts expected below rest on there
  // being two.
  const [free, full, old] = [CLINIC, FULL_SITE, OLD_SITE].map((id) => unlinked(id).slice(0, 2));
  const selectedDevices = [free, full, old].flatMap((devices = []) =>
    devices.map(({ id }) => ({ id })),
  );
  const link = () => addOverlayLinksToDevices({ selectedDevices, overlayId: ENVIRONMENT });
  const ids = free?.map(({ id }) => id);
  expect(await link()).toMatchObject({
    processedWithSuccessDeviceIds: ids,
    validSelectedDeviceIds: ids,
    errors: [{ agent_id: FULL_SITE }, { agent_id: OLD_SITE }],
    agentConsumptionLimitExceededErrors: [{ agent_id: FULL_SITE }],
    agentMissingFeatureErrors: [{ agent_id: OLD_SITE }],
  });
  // The table still has the rows of before.
  const again = await link();
  // The selected devices carry no mib_overlay, so the second call sends the same ids again, those
  // just linked included.
  expect(again.processedWithSuccessDeviceIds).toEqual([]);
  // Two refusals saying that the sensor is already there, and the two from the other sites as
  // before: 2 + 2 = 4.
  expect(again.errors).toHaveLength(4);
  expect(again.deviceSensorAlreadyPresentErrors).toHaveLength(2);
});

it('asks nothing when there is nothing to link', async () => {
  const sent = keepRequests(() => new Response());
  await addOverlayLinksToDevices({ overlayId: ENVIRONMENT });
  expect(sent).toEqual([]);
});
