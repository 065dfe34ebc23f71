import type { ServiceManifest } from '@/platform/serviceManifest';
import { chartTexts } from './chart/chart.texts';
import { dateTexts } from './dates/dates.texts';
import { kitTexts } from './kit.texts';
import { globalLoaderService } from './layers/globalLoaderService';
import { layerTexts } from './layers/layers.texts';
import { tvxModal } from './layers/tvxModal';
import { tvxPopup } from './layers/tvxPopup';
import { tableTexts } from './table/table.texts';

export const manifest: ServiceManifest = {
  services: {
    globalLoaderService: () => globalLoaderService,
    tvxModal: () => tvxModal,
    tvxPopup: () => tvxPopup,
  },
  texts: [kitTexts, chartTexts, dateTexts, layerTexts, tableTexts],
};
