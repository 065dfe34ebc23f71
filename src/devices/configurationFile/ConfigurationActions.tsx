/*
 * Shows the buttons for import and export of a configuration to users who may copy it. Each loads
 * its code when it is pressed. The export takes one device, while the import gets all the selected
 * ids. What the import needs from the surrounding contexts is read here and handed over, because
 * hooks can't be called from the code that is loaded later.
 */
import { use } from 'react';
import { useWrite } from '@/api/useWrite';
import { neededScript } from '@/components/neededScript';
import { useTellOutcome } from '@/components/outcome/outcomeContext';
import { mayCopyConfigurations } from '@/domain/people/userRights';
import { Button } from '@/kit/Button';
import { fetchScript } from '@/kit/fetchScript';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { DeviceNewsContext, DeviceSource } from '../row/DeviceSource';
import { translate } from './configurationFile.texts';

/** Saves what one device is and how it is watched, and gives it to others. */
export function ConfigurationActions({ deviceIds }: { deviceIds: readonly number[] }) {
  const getDevice = use(DeviceSource);
  const onNews = use(DeviceNewsContext);
  const tell = useTellOutcome();
  // Whatever isn't exactly true, such as an undefined right, hides the buttons.
  const isOffered = useLive(() => mayCopyConfigurations(inject('userService').getUser()) === true);
  // For the ids 7 and 9, id is 7 and others holds 9, which disables the export. For an empty list
  // id is undefined and the export does nothing.
  const [id, ...others] = deviceIds;
  const saving = useWrite(
    async () => {
      const { exportConfiguration } = await fetchScript(() => import('./exportConfiguration'));
      if (id !== undefined) await exportConfiguration(id);
    },
    { failed: 'MANAGE.NOT_EXPORTED' },
  );

  async function startImport() {
    const { openImportInfo } = await neededScript(() => import('./openImport'));
    await openImportInfo(deviceIds, { getDevice, onNews, tell });
  }

  // Stands after the hooks, since React needs the same hooks in each render.
  if (!isOffered) return null;
  return (
    <>
      <Button
        type="option"
        leftIcon={<SvgIcon iconName="import-config" size={1} />}
        title={translate('MANAGE.IMPORT_HINT')}
        onClick={() => void startImport()}
      >
        {translate('MANAGE.IMPORT')}
      </Button>
      <Button
        type="option"
        leftIcon={<SvgIcon iconName="export-config" size={1} />}
        title={translate(others.length > 0 ? 'MANAGE.EXPORT_ONE' : 'MANAGE.EXPORT_HINT')}
        disabled={others.length > 0}
        loading={saving.isBusy}
        onClick={() => void saving.run()}
      >
        {translate('MANAGE.EXPORT')}
      </Button>
    </>
  );
}
