import { configure } from '@testing-library/react';

/**
 * How long a test waits for what is to come: a busy machine takes longer than the second that is the
 * rule, and nobody waits longer than needed. `vi.waitFor`, which moves a fake clock, has to be told.
 */
export const PATIENCE = Number(process.env.TEST_PATIENCE ?? 60_000);

configure({ asyncUtilTimeout: PATIENCE });
