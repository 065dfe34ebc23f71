import { at, deviceResource } from './deviceResource';

const plugged = deviceResource('/plugged_to_outlet/:outlet_host_id/:outlet_id');

const into = (siteId: number, deviceId: number, outlet_host_id: number, outlet_id: string) => ({
  ...at(siteId, deviceId),
  outlet_host_id,
  outlet_id,
});

export const devicePluggedToOutletHandler = {
  setOutletAssoc: (...outlet: Parameters<typeof into>) => plugged.put(into(...outlet), {}),
  unsetOutletAssoc: (...outlet: Parameters<typeof into>) => plugged.delete(into(...outlet)),
};

const outlet = deviceResource('/outlet/:outlet_id');

export const deviceOutletHandler = {
  setOutletPower: (siteId: number, deviceId: number, outlet_id: string, power: 'ON' | 'OFF') =>
    outlet.put({ ...at(siteId, deviceId), outlet_id }, { power }),
};
