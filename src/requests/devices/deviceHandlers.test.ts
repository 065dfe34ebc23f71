import { beforeAll, beforeEach, expect, it } from 'vitest';
import { signInAs } from '../../../tests/support/sampleSession';
import { keepRequests } from '../../../tests/support/sentRequests';
import { externalIntegrationDeviceAssetHandler } from '../integrations/documentationAssetHandlers';
import {
  configurationHandler,
  configurationHistoryHandler,
  configurationHistoryLabelHandler,
} from './configurationHandlers';
import {
  deviceC2eHandler,
  deviceCredentialsHandler,
  snmpDeviceCredentialsValidationHandler,
} from './deviceAccessHandlers';
import {
  deviceActionHandler,
  deviceBlacklistHandler,
  deviceIsBlockableHandler,
  deviceIsJammedHandler,
  deviceStatusHandler,
  deviceWifiHandler,
} from './deviceActionHandlers';
import { deviceHandler, deviceProtocolHandler } from './deviceHandler';
import { deviceInterfaceHistoryHandler, manualLinkHandler } from './deviceInterfaceHandlers';
import {
  deviceHistoryHandler,
  deviceVariableHandler,
  rtdThresholdHandler,
} from './deviceMonitoringHandlers';
import { deviceOutletHandler } from './deviceOutletHandlers';
import { deviceOverlayApi } from './deviceOverlays';
import {
  deviceCustomerHandler,
  deviceInterfaceHandler,
  deviceLogsHandler,
  deviceMultimediaHandler,
} from './deviceReadHandlers';
import {
  oidSensorHandler,
  oidSensorHistoryHandler,
  oidSensorSuggestionHandler,
  oidValueHandler,
} from './deviceSensorHandlers';
import {
  deviceCustomerDataHandler,
  deviceCustomOfflineHandler,
  deviceGracePeriodHandler,
  deviceGroupHandler,
  deviceSnmpCommunityHandler,
  deviceTagHandler,
  mainIpAddressHandler,
} from './deviceSettingHandlers';
import { addDeviceTcpService, getDeviceTcpService } from './deviceTcpServices';
import { mergeDevices, unMergeDevices } from './mergedDevices';

let sent: string[];
let answer: () => Response;

beforeAll(() => signInAs('owner'));

beforeEach(() => {
  answer = () => new Response('{}');
  sent = keepRequests(() => answer());
});

/** Everything here lies below the user who signed in. */
const ofOwner = (request: string) => request.replace(' ', ' 71001/');

const list = () => new Response('[]');
const credentials = deviceCredentialsHandler.setCredentials;
const { linkDeviceAsset } = externalIntegrationDeviceAssetHandler;

it.each<[string, () => Promise<unknown>, (() => Response)?]>([
  ['GET agent/7/device 15s', () => deviceHandler.getDevices(7), list],
  ['GET agent/7/device/3 15s', () => deviceHandler.getDevice(7, 3)],
  ['PUT agent/7/device/3 {"room":"a"}', () => deviceHandler.updateDevice(7, 3, { room: 'a' })],
  ['DELETE agent/7/device/3?action=hide', () => deviceHandler.deleteDevice(7, 3, 'hide')],
  ['DELETE agent/7/device', () => deviceHandler.deleteOfflineDevices(7)],
  [
    'POST agent/7/device/protocol/IP {"name":"a"}',
    () => deviceProtocolHandler.createExternalIPDevice(7, { name: 'a' }),
  ],
  ['POST agent/7/device/protocol/PROXY {}', () => deviceProtocolHandler.createProxyDevice(7, {})],
  [
    'POST agent/7/device/3/action/reboot {} 15s',
    () => deviceActionHandler.performAction(7, 3, 'reboot'),
  ],
  ['PUT agent/7/device/3/status', () => deviceStatusHandler.wakeOnLanDevice(7, 3)],
  [
    'POST agent/7/device/3/blacklist {} 15s',
    () => deviceBlacklistHandler.addDeviceToBlacklist(7, 3),
  ],
  [
    'DELETE agent/7/device/3/blacklist 15s',
    () => deviceBlacklistHandler.removeDeviceFromBlacklist(7, 3),
  ],
  [
    'POST agent/7/device/3/is-blockable 30s',
    () => deviceIsBlockableHandler.setDeviceBlockable(7, 3),
  ],
  [
    'DELETE agent/7/device/3/is-blockable 30s',
    () => deviceIsBlockableHandler.unsetDeviceBlockable(7, 3),
  ],
  ['POST agent/7/device/3/is-jammed 30s', () => deviceIsJammedHandler.jamDevice(7, 3)],
  ['DELETE agent/7/device/3/is-jammed 30s', () => deviceIsJammedHandler.unjamDevice(7, 3)],
  ['POST agent/7/device/3/wifi/is-active {} 30s', () => deviceWifiHandler.wifiControl(7, 3, true)],
  ['DELETE agent/7/device/3/wifi/is-active', () => deviceWifiHandler.wifiControl(7, 3, false)],
  [
    'PUT agent/7/device/3/custom-offline {"has_custom_offline":false} 15s',
    () => deviceCustomOfflineHandler.setDeviceCustomOffline(7, 3, false),
  ],
  [
    'PUT agent/7/device/3/grace-period {"grace_period":120} 15s',
    () => deviceGracePeriodHandler.setDeviceGracePeriod(7, 3, 120),
  ],
  [
    'PUT agent/7/device/3/main-ip-address {"address":"10.0.0.1"}',
    () => mainIpAddressHandler.setMainIpAddress('10.0.0.1', 7, 3),
  ],
  [
    'PUT agent/7/device/3/snmp-community {"read":"public","write":""}',
    () => deviceSnmpCommunityHandler.setDeviceCommunities(7, 3, { read: 'public', write: '' }),
  ],
  [
    'PUT agent/7/device/3/tag/dealer%3Asupported {}',
    () => deviceTagHandler.setTag(7, 3, 'supported', 'dealer'),
  ],
  ['DELETE agent/7/device/3/tag/supported', () => deviceTagHandler.deleteTag(7, 3, 'supported')],
  ['POST agent/7/group/5/device/3 {}', () => deviceGroupHandler.addDeviceToGroup(7, 3, 5)],
  ['DELETE agent/7/group/5/device/3', () => deviceGroupHandler.removeDeviceFromGroup(7, 3, 5)],
  ['GET agent/7/device/customer-data', () => deviceCustomerDataHandler.getCustomerData(7), list],
  [
    'GET agent/7/device/3/customer-data 15s',
    () => deviceCustomerDataHandler.getDeviceCustomerData(7, 3),
  ],
  [
    'PUT agent/7/device/3/customer-data/customer_name {"value":"TV"} 15s',
    () => deviceCustomerDataHandler.setDeviceCustomerData(7, 3, 'customer_name', 'TV'),
  ],
  [
    'GET agent/7/device/3/customer/9/schedule 15s',
    () => deviceCustomerHandler.getCustomerSchedule(7, 3, 9),
  ],
  ['GET agent/7/device/3/logs', () => deviceLogsHandler.getLogs(7, 3), list],
  [
    'GET agent/7/device/3/multimedia/camera/snapshot 15s',
    () => deviceMultimediaHandler.getDeviceSnapshot(7, 3),
  ],
  [
    'GET agent/7/device/3/snmp-status/validation',
    () => snmpDeviceCredentialsValidationHandler.validate(7, 3),
  ],
  [
    'PUT agent/7/device/3/credentials/device-management {"username":"u","password":"p"}',
    () => credentials(7, 3, 'u', 'p'),
  ],
  [
    'PUT agent/7/device/3/credentials/os-management {"username":"u","password":"p","internal_type_id":2,"extra_data":{"custom_port":81}}',
    () => credentials(7, 3, 'u', 'p', 'os-management', 2, 81),
  ],
  [
    'DELETE agent/7/device/3/credentials/device-management',
    () => deviceCredentialsHandler.deleteCredential(7, 3),
  ],
  [
    'DELETE agent/7/device/3/credentials/os-management',
    () => deviceCredentialsHandler.deleteCredential(7, 3, 'os-management'),
  ],
  ['GET agent/7/device/3/c2e', () => deviceC2eHandler.getLatestC2eConnections(7, 3), list],
  ['GET agent/7/device/3/c2e/s1', () => deviceC2eHandler.getC2eConnection(7, 3, 's1')],
  ['DELETE agent/7/device/3/c2e/s1', () => deviceC2eHandler.deleteC2eConnection(7, 3, 's1')],
  [
    'GET agent/7/device/3/history/rtd?from=1&to=2',
    () => deviceHistoryHandler.getDeviceRTDHistory(7, 3, 1, 2),
    list,
  ],
  [
    'GET agent/7/device/3/history/network/event?from=1&to=2 15s',
    () => deviceHistoryHandler.getDeviceHistory(7, 3, 1, 2),
    list,
  ],
  [
    'GET agent/7/device/3/variable/4/history 15s',
    () => deviceVariableHandler.getDeviceVariableHistory(7, 3, 4),
    list,
  ],
  [
    'GET agent/7/device/3/variable/4/history?from=1&to=2',
    () => deviceVariableHandler.getDeviceVariableHistoryWithTimeStamp(7, 3, 4, 1, 2),
    list,
  ],
  ['GET agent/7/device/3/interface 15s', () => deviceInterfaceHandler.getInterfaces(7, 3), list],
  [
    'GET agent/7/device/3/interface/history?from=1&ids=4&ids=5&to=2 15s',
    () => deviceInterfaceHistoryHandler.getInterfaceHistory(7, 3, [4, 5], 1, 2),
  ],
  [
    'PUT agent/7/device/3/manual-link/4/port%201 {}',
    () => manualLinkHandler.createManualLink(7, 3, 4, 'port 1'),
  ],
  [
    'DELETE agent/7/device/3/manual-link/4/1',
    () => manualLinkHandler.deleteManualLink(7, 3, 4, '1'),
  ],
  ['PUT agent/7/device/3/overlay/4/link', () => deviceOverlayApi.addOverlay(7, 3, 4)],
  ['DELETE agent/7/device/3/overlay/4/link', () => deviceOverlayApi.deleteOverlay(7, 3, 4)],
  ['GET agent/7/device/3/overlay/link', () => deviceOverlayApi.getOverlay(7, 3), list],
  ['GET agent/7/device/3/tcp-service', () => getDeviceTcpService(7, 3), list],
  ['GET agent/7/device/3/tcp-service/9', () => getDeviceTcpService(7, 3, 9)],
  [
    'POST agent/7/device/3/tcp-service {"port":443,"service_id":9}',
    () => addDeviceTcpService(7, 3, 9, 443),
  ],
  [
    'GET agent/7/device/3/configuration?label=before+%26+after',
    () => configurationHandler.forceConfiguration(7, 3, 'before & after'),
  ],
  [
    'POST agent/7/device/3/configuration/99 {"label":"a"}',
    () => configurationHandler.restoreConfiguration(7, 3, '99', { label: 'a' }),
  ],
  [
    'POST agent/7/device/3/configuration/99 {"force_unsafe":true,"configuration_type":"STARTUP"}',
    () =>
      configurationHandler.restoreConfiguration(7, 3, '99', { isForced: true, type: 'STARTUP' }),
  ],
  [
    'GET agent/7/device/3/configuration-history',
    () => configurationHistoryHandler.getConfigurationHistory(7, 3),
    list,
  ],
  [
    'POST agent/7/device/3/configuration-history {"payload":"YQ==","label":"a"}',
    () => configurationHistoryHandler.uploadConfiguration(7, 3, 'YQ==', 'a'),
  ],
  ['GET agent/7/device/3/rtd/threshold', () => rtdThresholdHandler.getDeviceRTDThreshold(7, 3)],
  [
    'PUT agent/7/device/3/rtd/threshold {"latency":80,"packet_loss_percentage":5}',
    () => rtdThresholdHandler.setDeviceRTDThreshold(7, 3, 80, 5),
  ],
  ['GET agent/7/device/3/variable 15s', () => deviceVariableHandler.getDeviceVariables(7, 3), list],
  [
    'GET custom-driver/agent/7/device/3/variable',
    () => deviceVariableHandler.getCustomDriverDeviceVariables(7, 3),
    list,
  ],
  [
    'PUT agent/7/device/3/outlet/2 {"power":"OFF"}',
    () => deviceOutletHandler.setOutletPower(7, 3, '2', 'OFF'),
  ],
  [
    'PUT agent/7/device/3/outlet/2/cycle {}',
    () => deviceOutletHandler.performOutletCycle(7, 3, '2', ''),
  ],
  [
    'PUT agent/7/device/3/outlet/2/cycle?hw_address=a1 {}',
    () => deviceOutletHandler.performOutletCycle(7, 3, '2', 'a1'),
  ],
  [
    'PUT agent/7/device/3/outlet/2/custom-name {"custom-name":"Till"}',
    () => deviceOutletHandler.setOutletCustomName(7, 3, '2', 'Till'),
  ],
  [
    'DELETE agent/7/device/3/outlet/2/custom-name',
    () => deviceOutletHandler.unsetOutletCustomName(7, 3, '2'),
  ],
  [
    'PUT agent/7/device/3/outlet/main%20zone/video-configuration {"hdmi_port":"2"}',
    () => deviceOutletHandler.setOutletVideoInput(7, 3, 'main zone', '2'),
  ],
  [
    'PUT agent/7/device/3/outlet/1/video-configuration {}',
    () => deviceOutletHandler.setOutletVideoInput(7, 3, '1'),
  ],
  [
    'PUT agent/7/device/3/outlet/1/audio-configuration {"mute":true}',
    () => deviceOutletHandler.setOutletAudioConfiguration(7, 3, '1', { mute: true }),
  ],
  [
    'PUT agent/7/device/3/outlet/1/audio-configuration {"volume":"15"}',
    () => deviceOutletHandler.setOutletAudioConfiguration(7, 3, '1', { volume: '15' }),
  ],
  [
    'POST agent/7/device/cluster {"preferred":"A1","interface_addresses":["A1","B2"]}',
    () => mergeDevices({ agentId: 7, preferred: 'A1', interfaceAddresses: ['A1', 'B2'] }),
  ],
  ['DELETE agent/7/device/cluster/3', () => unMergeDevices({ agentId: 7, deviceId: 3 })],
  ['GET agent/7/device/3/oid-sensor', () => oidSensorHandler.getDeviceOidSensors(3, 7), list],
  [
    'PUT agent/7/device/3/oid-sensor/4 {"custom_name":"Load"}',
    () => oidSensorHandler.updateDeviceOidSensor(3, 4, { custom_name: 'Load' }, 7),
  ],
  [
    'GET agent/7/device/3/oid-sensor/4/history?from=1&to=2',
    () => oidSensorHistoryHandler.getOidSensorHistory(7, 3, 4, 1, 2),
    list,
  ],
  ['DELETE agent/7/device/3/oid-sensor/4', () => oidSensorHandler.deleteDeviceOidSensor(3, 4, 7)],
  [
    'GET agent/7/device/3/oid-sensor/suggestion',
    () => oidSensorSuggestionHandler.getSuggestedOid(3, 7),
    list,
  ],
  ['GET agent/7/device/3/oid/1.3.6 30s', () => oidValueHandler.getOidValue(3, '1.3.6', 7)],
  [
    'POST documentation-system/ITGLUE/agent/7/device/3/asset {"uid":"a"}',
    () => linkDeviceAsset('ITGLUE', { id: 3, agent_id: 7 }, 'a'),
  ],
  [
    'POST documentation-system/ITGLUE/agent/7/device/3/asset',
    () => linkDeviceAsset('ITGLUE', { id: 3, agent_id: 7 }),
  ],
])('sends %s', async (request, call, answers = answer) => {
  answer = answers;
  await call();
  expect(sent).toEqual([ofOwner(request)]);
});

const configuration = (deviceId = 3) =>
  configurationHistoryHandler.getConfiguration(7, deviceId, '99');

it('reads a backup once for each device, and again after it got another name', async () => {
  answer = () => new Response('{"timestamp":"99"}');
  await configuration();
  await configuration();
  await configuration(4);
  expect(sent).toHaveLength(2);
  await configurationHistoryLabelHandler.updateLabel(7, 3, '99', 'before');
  expect(sent.at(-1)).toBe(ofOwner('PUT agent/7/device/3/configuration-history/99/label before'));
  await configuration();
  expect(sent).toHaveLength(4);

  answer = () => new Response('{}', { status: 500 });
  await expect(configurationHistoryHandler.deleteConfiguration(7, 3, '99')).rejects.toThrow();
  await configuration();
  expect(sent).toHaveLength(5);
});

it.each([[{ avg: 80, packet_loss: 5 }], [{ latency: 80, packet_loss_percentage: 5 }]])(
  'reads the limits of a delay from %j',
  async (limits) => {
    answer = () => Response.json(limits);
    expect(await rtdThresholdHandler.getDeviceRTDThreshold(7, 3)).toEqual({
      avg: 80,
      packet_loss: 5,
    });
  },
);

it('has made a backup whatever the service answers', async () => {
  answer = () => new Response('done');
  await configurationHandler.forceConfiguration(7, 3, 'before');
});

it('reads the delays of a stretch of time once, unless it still goes on', async () => {
  answer = list;
  const delays = (to: number) => deviceHistoryHandler.getDeviceRTDHistory(7, 3, 10, to);
  await delays(20);
  await delays(20);
  await delays(30);
  expect(sent).toHaveLength(2);
  const ahead = Date.now() / 1000 + 60;
  await delays(ahead);
  await delays(ahead);
  expect(sent).toHaveLength(4);
});

const missing = undefined as unknown as number;

it.each<[string, () => Promise<unknown>]>([
  ['device to delete', () => deviceHandler.deleteDevice(7, missing, 'remove')],
  ['site', () => deviceHandler.deleteOfflineDevices(missing)],
  ['connection to close', () => deviceC2eHandler.deleteC2eConnection(7, 3, '')],
  ['tag', () => deviceTagHandler.deleteTag(7, 3, '', 'dealer')],
  ['tag that leads to the device itself', () => deviceTagHandler.deleteTag(7, 3, '..')],
  ['property', () => deviceCustomerDataHandler.setDeviceCustomerData(7, 3, '', 1)],
])('sends nothing without a %s', async (_, call) => {
  await expect(call()).rejects.toThrow();
  expect(sent).toEqual([]);
});

it('tells the id of a device that was added', async () => {
  answer = () => new Response('', { status: 201, headers: { Location: '/agent/7/device/17' } });
  expect(await deviceProtocolHandler.createDummyDevice(7, {})).toEqual({ id: 17 });
});

it.each([
  ['its address', '', { Location: '/device/3/oid-sensor/17' }, { id: 17 }],
  ['the answer', '{"id":17}', {}, { id: 17 }],
  ['nothing', 'Created', {}, {}],
])('learns the id of a new sensor from %s', async (_, body, headers, created) => {
  answer = () => new Response(body, { status: 201, headers: headers as HeadersInit });
  expect(await oidSensorHandler.createDeviceOidSensor(3, {}, 7)).toEqual(created);
});

it('opens a remote connection only when the service tells its session', async () => {
  answer = () => new Response('{"result":"ok"}', { headers: { Location: '/c2e//0e17-a' } });
  expect(await deviceC2eHandler.openC2eConnection(7, 3, {})).toEqual({
    result: 'ok',
    sessionId: '0e17-a',
  });
  expect(sent).toEqual([ofOwner('POST agent/7/device/3/c2e {} 65s')]);
  answer = () => new Response('{"result":"ok"}');
  await expect(deviceC2eHandler.openC2eConnection(7, 3, {})).rejects.toBeUndefined();
});
