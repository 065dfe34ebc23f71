import '@/kit/base.css';
import { StrictMode } from 'react';
import { createRoot } from 'react-dom/client';
import { Provider } from 'react-redux';
import { Layers } from '@/kit/layers/Layers';
import { registerServices } from '@/platform/injector';
import '@/shell/allServices';
import { store } from '@/store/store';
import { Gallery } from './Gallery';
import type { GalleryEntry } from './galleryEntry';
import { repeatStateRules } from './Show';

const entries = import.meta.glob<GalleryEntry>('/src/**/*.gallery.tsx', {
  eager: true,
  import: 'entry',
});

// There are no screens here to lead to.
registerServices({ canOpen: () => () => false });
repeatStateRules();

const container = document.getElementById('gallery');
if (container) {
  createRoot(container).render(
    <StrictMode>
      <Provider store={store}>
        <Gallery entries={Object.values(entries).sort((a, b) => a.name.localeCompare(b.name))} />
      </Provider>
      <Layers />
    </StrictMode>,
  );
}
