/*
 * Starts the gallery: it installs the features, collects the entries, registers the services and
 * draws the page inside the store, the router and the layers. Both globs are eager, so features
 * and entries are there before anything is drawn, and a new file with a matching name joins
 * without an import here.
 */
import '@/kit/base.css';
import { UIRouter } from '@uirouter/react';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { Layers } from '@/kit/layers/Layers';
import { type Feature, installFeatures } from '@/platform/feature';
import { registerServices } from '@/platform/injector';
import '../tests/support/allServices';
import { store } from '@/domain/core/store';
import { createGalleryRouter } from './createGalleryRouter';
import { Gallery } from './Gallery';
import type { GalleryEntry } from './galleryEntry';
import { repeatStateRules } from './Show';

const features = import.meta.glob<Feature>('/src/**/*.module.ts', {
  eager: true,
  import: 'feature',
});
installFeatures(Object.values(features));
const entries = import.meta.glob<GalleryEntry>('/src/**/*.gallery.tsx', {
  eager: true,
  import: 'entry',
});

/**
 * Reads the `states` slot as it is made, so the features have to be installed before.
 */
const router = createGalleryRouter();
// There are no screens here to lead to.
registerServices({ router: () => router, canOpen: () => () => false });
// Goes through the style sheets that the document has now; rules that arrive later are not
// repeated.
repeatStateRules();

const container = document.getElementById('gallery');
if (container) {
  createRoot(container).render(
    <StrictMode>
      <Provider store={store}>
        <UIRouter router={router}>
          <Gallery entries={Object.values(entries).sort((a, b) => a.name.localeCompare(b.name))} />
        </UIRouter>
        <Layers />
      </Provider>
    </StrictMode>,
  );
}
