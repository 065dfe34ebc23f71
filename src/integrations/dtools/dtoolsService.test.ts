/*
 * Checks that the key alone decides the answer: 'sample' resolves with two projects, while 'wrong'
 * rejects with status 401.
 */
import { expect, it } from 'vitest';
import { inject } from '@/platform/injector';
import { serveSample } from '../../../tests/support/sampleSession';

it('projects come for the key that the planning service knows, which gets nothing of ours', async () => {
  serveSample();
  const { getProjects } = inject('dtoolsService');
  expect((await getProjects('sample')).Projects).toHaveLength(2);
  await expect(getProjects('wrong')).rejects.toMatchObject({ status: 401 });
});
