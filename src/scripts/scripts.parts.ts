import { neededScript } from '@/components/neededScript';
import { showsScripts } from '@/devices/detail/deviceRights';
import { isSharedByAnother } from '@/domain/core/presentation/openedSite';
import { store } from '@/domain/core/store';
import type { Device } from '@/domain/devices/Device';
import { maySeeScripts } from '@/domain/people/userRights';
import type { Parts } from '@/platform/feature';
import { inject } from '@/platform/injector';
import { customDriverAssociationsSelectors } from './associations/associationsSelectors';
import { translate } from './scripts.labels.texts';

const countOn = ({ id }: Device): number =>
  customDriverAssociationsSelectors.selectAssociationsByDeviceId(store.getState(), id).length;

const takesScripts = (device: Device): boolean =>
  showsScripts(device) && !device.isDummy && !isSharedByAnother(device.getAgent());

export const parts: Parts = {
  scriptLibrary: [async () => (await import('./library/ScriptLibrary')).ScriptLibrary],
  siteDeviceNotes: [
    {
      isShown: () => maySeeScripts(inject('userService').getUser()) === true,
      component: async () => (await import('./usage/SiteScriptNotes')).SiteScriptNotes,
    },
  ],
  deviceTabs: [
    {
      key: 'driver',
      label: 'SCRIPTS.TITLE',
      isOffered: (device) => showsScripts(device) && countOn(device) > 0,
      component: async () => (await import('./device/DriversTab')).DriversTab,
    },
  ],
  deviceSections: [
    {
      id: 'script-requests',
      order: 7,
      isShown: takesScripts,
      component: async () => (await import('./device/ScriptRequests')).ScriptRequests,
    },
  ],
  deviceActions: [
    {
      id: 'scripts',
      icon: 'braces',
      label: (device) =>
        translate(
          countOn(device) > 0
            ? 'MANAGE.ASSOCIATE_DRIVER.LABEL'
            : 'MANAGE.ASSOCIATE_DRIVER.APPLY_DRIVER',
        ),
      group: 'now',
      isShown: takesScripts,
      hint: (device) =>
        countOn(device) > 0
          ? translate('SCRIPTS.ON_DEVICE', { count: countOn(device) })
          : translate('MANAGE.ASSOCIATE_DRIVER.POPUP.SUBTITLE'),
      run: async (_, host) =>
        (
          await neededScript(() => import('./device/apply/openDriverSelection'))
        ).openDriverSelection(host, () => host.selectTab('driver')),
    },
  ],
};
