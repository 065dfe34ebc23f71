import { beforeAll, beforeEach, expect, it } from 'vitest';
import { settings } from '@/platform/settings';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { agentInstallationHandler } from './agentInstallationHandler';
import { toDetails } from './customerDetails';
import { detailsService } from './detailsService';

const SITE = 107_001;

let sent: string[];
beforeAll(async () => void (await signInAs('owner', { sites: 1, devices: 1 })));
beforeEach(() => {
  sent = keepRequests(() => Response.json({ timeZoneId: 'Europe/Rome' }));
});

it('sends every field of a customer, and null for what is empty', async () => {
  const country = { iso_code: 'IT', full_name: 'Italy' };
  const details = toDetails({ city: 'Verona', country, note: '', latitude: 0 });
  await agentInstallationHandler.setCustomerDetail(SITE, details);
  expect(sent).toEqual([
    `PUT 71001/agent/${SITE}/installation {"city":"Verona","country":"IT","customer_tag":null,"contract_id":null,"email":null,"last_name":null,"latitude":null,"longitude":null,"mobile_phone":null,"name":null,"note":null,"phone":null,"post_code":null,"state":null,"street_address":null}`,
  ]);
});

it('shows what it can read of an odd record, and writes back the rest as it came', async () => {
  const stored = { phone: 5, note: { text: 'Ring twice' }, city: 'Verona' };
  sent = keepRequests(() => Response.json(stored));
  const { phone, note } = await detailsService.getCustomerDetail(SITE);
  expect([phone, note]).toEqual(['5', '']);
  await detailsService.saveCustomerDetail(SITE, { email: 'ann@b.test' });
  const written = JSON.parse(sent.at(-1)?.replace(/^[^{]*/, '') ?? '');
  expect(written).toMatchObject({ ...stored, email: 'ann@b.test' });
});

it('asks for the time zone of a place only where a service for it is set up', async () => {
  const askZone = () => detailsService.getTimezoneFromLocation(45.4, 11, 1_800_000_000);
  expect(await askZone()).toBeUndefined();
  expect(sent).toEqual([]);
  settings.PLACE_ZONE_URL = 'https://zones.test/maps/api/timezone/json';
  settings.PLACE_ZONE_KEY = 'k';
  expect(await askZone()).toBe('Europe/Rome');
  expect(sent[0]).toContain('?location=45.4%2C11&timestamp=1800000000&key=k');
});
