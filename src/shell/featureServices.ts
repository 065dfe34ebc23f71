import { installParts, type Parts } from '@/platform/feature';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { installManifest } from './installManifest';
import './listServices';

/** What the features bring: it comes once the first list stands, and every other screen waits for it. */
const manifests = import.meta.glob<ServiceManifest>(
  [
    '../**/*.services.ts',
    '!../{platform,kit,domain,components}/**/*.services.ts',
    '!../{session,sites}/*.services.ts',
  ],
  { eager: true, import: 'manifest' },
);
const parts = import.meta.glob<Parts>('../**/*.parts.ts', { eager: true, import: 'parts' });

for (const manifest of Object.values(manifests)) installManifest(manifest);
installParts(Object.values(parts));
