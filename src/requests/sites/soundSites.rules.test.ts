/*
 * Checks that `soundSites` drops the site whose name is no text and keeps its neighbours: of the
 * ids 1, 2 and 3, the first and the last remain, and the null status becomes empty text.
 */
import { expect, it, vi } from 'vitest';
import { soundSites } from './soundSites';

it('one site that can not be shown, or does not tell how it is, takes no other along', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const answer = JSON.parse(`[
    { "id": 1, "display_name": "Old Mill", "status": { "value": "ONLINE" } },
    { "id": 2, "display_name": { "en": "Hall" }, "status": { "value": "ONLINE" } },
    { "id": 3, "display_name": "Annex", "status": { "value": null, "last_change": "2026-01-01" } }
  ]`);
  const sites = soundSites(answer, 'The list of sites');
  expect(sites.map(({ id, status }) => [id, status.value])).toEqual([
    [1, 'ONLINE'],
    [3, ''],
  ]);
});
