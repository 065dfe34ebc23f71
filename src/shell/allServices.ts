/*
 * Importing this installs the manifest of each .services.ts file under src, without naming them.
 */
import type { ServiceManifest } from '@/platform/serviceManifest';
import { installManifest } from './installManifest';

const manifests = import.meta.glob<ServiceManifest>('../**/*.services.ts', {
  eager: true,
  import: 'manifest',
});

for (const manifest of Object.values(manifests)) installManifest(manifest);
