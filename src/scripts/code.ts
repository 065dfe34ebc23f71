import { lazyPart } from '@/kit/lazyPart';
import { PartMissing } from '@/kit/PartMissing';

/** It comes once somebody looks at code. */
export const CodeEditor = lazyPart(
  async () => (await import('@/kit/code/CodeEditor')).CodeEditor,
  PartMissing,
);
