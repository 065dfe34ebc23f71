/*
 * Checks how the partner service derives its table: which entries get a user_vendor rule, and when
 * a legrand entry appears.
 */
import { expect, it } from 'vitest';
import { createPartnerService } from './partnerService';

it('recognises the maker that the user typed, where any rule is enough', () => {
  const looks = { badge: true, logo: true, tile: false } as const;
  const partners = createPartnerService({
    any: { filterRules: { vendor: ['a'] }, ...looks },
    all: { filterRules: { vendor: ['a'], model: ['b'] }, useAndOperator: true, ...looks },
    model: { filterRules: { model: ['b'] }, ...looks },
  }).getPartners();
  // Only 'any' is extended: in 'all' a further rule would have to match too, and 'model' has no
  // vendor to repeat.
  expect(Object.values(partners).map(({ key, filterRules }) => [key, filterRules])).toEqual([
    ['any', { vendor: ['a'], user_vendor: ['a'] }],
    ['all', { vendor: ['a'], model: ['b'] }],
    ['model', { model: ['b'] }],
  ]);
});

it("knows Legrand by Nuvo's vendors, without a look of its own", () => {
  const { getPartner } = createPartnerService();
  expect(getPartner('legrand')).toMatchObject({ badge: false, logo: false, tile: false });
  expect(getPartner('legrand')?.filterRules).toEqual(getPartner('nuvo')?.filterRules);
  // Without nuvo in the table there is nothing to derive legrand from.
  expect(createPartnerService({}).getPartner('legrand')).toBeUndefined();
});
