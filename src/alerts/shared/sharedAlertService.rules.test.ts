/*
 * Checks that the request for a ticket system's settings is used up by its first match, and that
 * removal asks only what is bound to the alert and passes a refusal on.
 */
import { expect, it } from 'vitest';
import type { Agent } from '@/domain/sites/Agent';
import { sharedAlertService } from './sharedAlertService';

it('opens the settings of a ticket system once, and only of the one that was asked for', () => {
  // The method works detached from its object because it reads the module's `data`, not `this`.
  const { data, shouldDisplayConfigurationForChannel } = sharedAlertService;
  data.displayConfigurationForChannel = 'connectwise';
  // The mismatch comes first to show that it leaves the request in place.
  const asked = ['zendesk', 'connectwise', 'connectwise'];
  expect(asked.map(shouldDisplayConfigurationForChannel)).toEqual([false, true, false]);
});

it('takes an alert off those that it watches, and tells when one refuses', async () => {
  const asked: number[] = [];
  const site = (id: number, ids: number[]) =>
    ({
      event_profile_ids: ids,
      removeEventProfile: async () => {
        asked.push(id);
        if (id === 3) throw new Error('refused');
      },
    }) as unknown as Agent;
  const { removeSharedAlertFromAgents: remove } = sharedAlertService;
  await remove(901, [site(1, [901]), site(2, [902])]);
  // Site 2 carries only 902, so it is not asked.
  expect(asked).toEqual([1]);
  await expect(remove(901, [site(3, [901])])).rejects.toThrow('refused');
});
