import type { Parts } from '@/platform/feature';

export const parts: Parts = {
  scriptLibrary: [async () => (await import('./library/ScriptLibrary')).ScriptLibrary],
};
