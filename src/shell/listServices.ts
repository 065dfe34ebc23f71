import type { ServiceManifest } from '@/platform/serviceManifest';
import { installManifest } from './installManifest';

/** What the list of sites needs: on its way while people type their password. */
const manifests = import.meta.glob<ServiceManifest>(
  ['../{domain,components}/**/*.services.ts', '../sites/*.services.ts'],
  { eager: true, import: 'manifest' },
);

for (const manifest of Object.values(manifests)) installManifest(manifest);
