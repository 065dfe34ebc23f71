import '@/kit/base.css';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { Layers } from '@/kit/layers/Layers';
import type { ServiceManifest } from '@/platform/serviceManifest';
import { installManifest } from '@/shell/installManifest';
import { Gallery } from './Gallery';
import type { GalleryEntry } from './galleryEntry';
import { repeatStateRules } from './Show';

const entries = import.meta.glob<GalleryEntry>('/src/**/*.gallery.tsx', {
  eager: true,
  import: 'entry',
});
const manifests = import.meta.glob<ServiceManifest>(
  '/src/{platform,kit,widgets,components,devices,sites}/**/*.services.ts',
  { eager: true, import: 'manifest' },
);

for (const manifest of Object.values(manifests)) installManifest(manifest);
repeatStateRules();

const container = document.getElementById('gallery');
if (container) {
  createRoot(container).render(
    <StrictMode>
      <Gallery entries={Object.values(entries).sort((a, b) => a.name.localeCompare(b.name))} />
      <Layers />
    </StrictMode>,
  );
}
