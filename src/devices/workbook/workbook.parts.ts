/*
 * Offers the export and the import of a device list as actions on one device, both carried out by
 * `importExportService`, which is looked up only when an action runs.
 */
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { translate } from './workbook.texts';

export const parts: Parts = {
  deviceActions: [
    {
      id: 'export-workbook',
      icon: 'export-config',
      label: 'IMPORT_EXPORT.EXPORT',
      group: 'now',
      isShown: () => true,
      hint: () => translate('IMPORT_EXPORT.EXPORT_HINT'),
      // The export takes a list, so the one device is wrapped in an array.
      run: (device) => inject('importExportService').exportDeviceList([device]),
    },
    {
      id: 'import-workbook',
      icon: 'import-config',
      label: 'IMPORT_EXPORT.IMPORT',
      group: 'now',
      // Devices without an address of their own can't be found again.
      isShown: ({ mac }) => Boolean(mac),
      hint: () => translate('IMPORT_EXPORT.IMPORT_HINT'),
      // The import gets the id alone, not the device.
      run: ({ id }) => inject('importExportService').chooseDeviceList(id),
    },
  ],
};
