/*
 * Decides which system a device has and since when its readings can be seen. What isn't a server
 * is a workstation, servers from HP have a management board, and the rest take turns through
 * `SERVERS` by place and site.
 */
import { placeOnSite, siteOfDevice } from '../devices/deviceIds';
import type { Device } from '../devices/devices.records';
import { HARBOUR_CLINIC } from '../sites/harbourClinic';
import { managementBoard } from './managementBoard';
import type { AreaReadings, Follow, Readings } from './reading';
import { hypervisor, linux, windows } from './servers';
import { workstation } from './workstation';

type System = (follow: Follow, device: Device) => Readings;

const SERVER = 10;
/** Servers come at every seventh place. */
const BETWEEN_SERVERS = 7;
const SERVERS: readonly System[] = [windows, linux, hypervisor, managementBoard('idrac', 'Dell')];

function systemFor({ id, user_type, vendor }: Device): System {
  if (user_type !== SERVER) return workstation;
  if (vendor === 'HP') return managementBoard('hp_ilo', 'HP');
  // Place 14 on the site `HARBOUR_CLINIC` gives 2 + 0, the hypervisor; the same place on the site
  // with the next id gives 3, the management board. A lower site id can make the turn negative,
  // which finds no entry and falls back to `windows`.
  const turn = Math.floor(placeOnSite(id) / BETWEEN_SERVERS) + siteOfDevice(id) - HARBOUR_CLINIC;
  return SERVERS[turn % SERVERS.length] ?? windows;
}

/** What a device tells once somebody has unlocked its system. */
export const readings: AreaReadings = {
  of: (device, follow) => systemFor(device)(follow, device),
  // Without a key for the system the answer is 0, which is below every reading time that the
  // routes ask for, so nothing is shown.
  readableFor: ({ device_access_keys }) =>
    device_access_keys.find(({ purpose }) => purpose === 'OS_MANAGEMENT')?.acceptedFor() ?? 0,
};
