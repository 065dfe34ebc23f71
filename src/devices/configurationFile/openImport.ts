/*
 * Leads through an import: check the selected devices, ask for a file, read it, and open the popup
 * where the user ticks what to take over. Each step can end the way early, with a message or
 * quietly. Nothing is changed until the popup calls onApply, which hands the ticked offers to
 * importConfiguration.
 */
import '@/components/components.texts';
import { logFailure } from '@/api/failure';
import type { Device } from '@/domain/devices/Device';
import { openLayer } from '@/kit/layers/openLayer';
import { chooseFile } from '@/platform/files';
import { inject } from '@/platform/injector';
import type { EditedList } from '../bulk/editDevices';
import { readConfiguration } from './configurationFile';
import { translate } from './configurationFile.texts';
import { ImportPopup } from './ImportPopup';
import { importConfiguration } from './importConfiguration';
import { propertyOffers } from './propertyOffers';
import { settingOffers } from './settingOffers';

/** From the question for a file to the choice of what the devices take over from it. */
export async function openImportInfo(ids: readonly number[], list: EditedList): Promise<void> {
  // Ids for which the list has no device fall out here, so the checks and notes rest on those it
  // knows.
  const devices = ids.flatMap((id) => list.getDevice(id) ?? []);
  // One device that may not be changed stops the import for all, before a file is asked for.
  if (!devices.every((device) => device.canExecuteAction())) return tellNotAllowed();
  const isWanted = await inject('tvxPopup').confirm({
    popupId: 'tvx-import-device-popup',
    forceOpening: true,
    type: 'positive',
    iconClass: 'import-config',
    title: translate('MANAGE.IMPORT_CONFIGURATION.POPUP.TITLE'),
    subTitle: translate('MANAGE.IMPORT_CONFIGURATION.POPUP.SUBTITLE'),
    okText: translate('MANAGE.IMPORT_CONFIGURATION.POPUP.OK_BUTTON'),
    userGuideLink: translate('USER_GUIDE_URL'),
  });
  // The file dialog opens only after a yes.
  const file = isWanted ? await chooseFile('.json') : undefined;
  // Without a file there is nothing to report, so it ends quietly.
  if (!file) return;
  try {
    const read = readConfiguration(await file.text());
    // The content decides, not the name: a .json file with something else in it gets this message.
    // Only an error while reading or preparing the popup reaches the catch below.
    if (!read) return tellWrongFile();
    openLayer(ImportPopup, {
      fileName: file.name,
      count: ids.length,
      properties: propertyOffers(read.template),
      settings: settingOffers(read.template, devices),
      notes: notesOn(devices, read.isNewer),
      // The list is passed on so that the edit can report on it; the ids are the ones selected at
      // the start.
      onApply: (offers) => importConfiguration(ids, offers, list),
    });
  } catch (error) {
    logFailure('The file was not read', error);
    await inject('tvxPopup').error();
  }
}

function notesOn(devices: readonly Device[], isNewer: boolean): string[] {
  // An online device whose agent can't be reached counts as away too.
  const isAway = (device: Device) => device.status !== 'ONLINE' || !device.isAgentReachable();
  // The note on adding always comes first; the others join only when they apply, so the list is
  // never empty.
  return [
    translate('MANAGE.IMPORT_CONFIGURATION.ADDED'),
    ...(devices.some(isAway) ? [translate('MANAGE.IMPORT_CONFIGURATION.OFFLINE')] : []),
    ...(isNewer ? [translate('MANAGE.IMPORT_CONFIGURATION.NEWER')] : []),
  ];
}

async function tellNotAllowed(): Promise<void> {
  await inject('tvxPopup').alert({
    popupId: 'tvx-import-not-allowed-popup',
    forceOpening: true,
    type: 'positive',
    title: translate('MANAGE.IMPORT_CONFIGURATION.IMPORT_NOT_ALLOWED_POPUP.TITLE'),
    subTitle: translate('MANAGE.IMPORT_CONFIGURATION.IMPORT_NOT_ALLOWED_POPUP.SUBTITLE'),
    okText: translate('OK_GOT_IT'),
    userGuideLink: translate('USER_GUIDE_URL'),
  });
}

async function tellWrongFile(): Promise<void> {
  await inject('tvxPopup').alert({
    forceOpening: true,
    type: 'negative',
    iconClass: 'notice2',
    title: translate('MANAGE.IMPORT_CONFIGURATION.WRONG_EXT.TITLE'),
    subTitle: translate('MANAGE.IMPORT_CONFIGURATION.WRONG_EXT.SUBTITLE'),
  });
}
