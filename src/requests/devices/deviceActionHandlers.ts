import { at, deviceResource } from './deviceResource';

const actions = deviceResource('/action/:action', { post: { method: 'POST', timeout: 15_000 } });
const status = deviceResource('/status');
const blacklist = deviceResource('/blacklist', {
  post: { method: 'POST', timeout: 15_000 },
  delete: { method: 'DELETE', timeout: 15_000 },
});
const isBlockable = deviceResource('/is-blockable', {
  post: { method: 'POST', timeout: 30_000 },
  delete: { method: 'DELETE', timeout: 30_000 },
});
const isJammed = deviceResource('/is-jammed', {
  post: { method: 'POST', timeout: 30_000 },
  delete: { method: 'DELETE', timeout: 30_000 },
});
const wifi = deviceResource('/wifi/is-active', { post: { method: 'POST', timeout: 30_000 } });

export const deviceActionHandler = {
  performAction: (siteId: number, deviceId: number, action: string) =>
    actions.post({ ...at(siteId, deviceId), action }, {}),
};

export const deviceStatusHandler = {
  wakeOnLanDevice: (siteId: number, deviceId: number) => status.put(at(siteId, deviceId)),
};

export const deviceBlacklistHandler = {
  addDeviceToBlacklist: (siteId: number, deviceId: number) =>
    blacklist.post(at(siteId, deviceId), {}),
  removeDeviceFromBlacklist: (siteId: number, deviceId: number) =>
    blacklist.delete(at(siteId, deviceId)),
};

export const deviceIsBlockableHandler = {
  setDeviceBlockable: (siteId: number, deviceId: number) => isBlockable.post(at(siteId, deviceId)),
  unsetDeviceBlockable: (siteId: number, deviceId: number) =>
    isBlockable.delete(at(siteId, deviceId)),
};

export const deviceIsJammedHandler = {
  jamDevice: (siteId: number, deviceId: number) => isJammed.post(at(siteId, deviceId)),
  unjamDevice: (siteId: number, deviceId: number) => isJammed.delete(at(siteId, deviceId)),
};

export const deviceWifiHandler = {
  wifiControl: (siteId: number, deviceId: number, enable: boolean) =>
    enable ? wifi.post(at(siteId, deviceId), {}) : wifi.delete(at(siteId, deviceId)),
};
