/*
 * Checks currentAgreementVersions against the sample service's list of countries, while both
 * agreement services are small fakes. The fakes show which region was looked up and whether the
 * result was handed to setVersions.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { inject, registerServices } from '@/platform/injector';
import type { SampleService } from '../../sample-service/service';
import { signInAs } from '../../tests/support/sampleSession';
import { currentAgreementVersions } from './agreementVersions';

const setVersions = vi.fn();
let service: SampleService;

beforeEach(async () => {
  registerServices({
    agreementService: () => ({ getUserRegion: async () => ({ regions: 'all' }), setVersions }),
    agreementManagementService: () => ({
      checkAgreement: vi.fn(),
      // Joins both arguments, so 'all: eu' proves that the user's regions and the country's region
      // arrived in this order.
      getCurrentVersions: (regions, region) => `${regions}: ${region}`,
    }),
  });
  service = await signInAs('owner', { sites: 1 });
});

it('finds the terms of the region that a country belongs to, and keeps them', async () => {
  expect(await currentAgreementVersions({ iso_code: 'DE' })).toBe('all: eu');
  expect(setVersions.mock.calls).toEqual([['all: eu']]);
  // Without a country the function returns before it asks a service, so setVersions keeps its
  // single call.
  expect(await currentAgreementVersions()).toBeUndefined();
});

it('does not take an unknown country, or a list that can not be read, for one without terms', async () => {
  await expect(currentAgreementVersions({ iso_code: '??' })).rejects.toThrow('not in the list');
  await inject('userService').logout();
  // A failed request has to reach the caller, because undefined would mean that the country has no
  // terms.
  service.records.failures.push({ path: '/country', status: 500 });
  await expect(currentAgreementVersions({ iso_code: 'DE' })).rejects.toMatchObject({ status: 500 });
});
