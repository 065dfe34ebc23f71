/*
 * Finds the events of which the person's own alerts tell by e-mail or mobile, and names them by
 * the ids of shared alerts, so that readWatchedEvents can match both by id. Two tables translate
 * the own settings into those ids. For a device, TCP services and sensor triggers are looked at as
 * well.
 */
import { hasAlertsOn } from '@/devices/detail/deviceRights';
import { store } from '@/domain/core/store';
import type { Device } from '@/domain/devices/Device';
import { deviceSelectors } from '@/domain/devices/store/deviceSelectors';
import type { Agent } from '@/domain/sites/Agent';
import { inject } from '@/platform/injector';
import type { SiteAlerts } from '../profiles/alertProfileHandlers';
import { DEVICE_EVENT, toldByRules } from '../profiles/rules';

interface Told {
  email?: boolean;
  mobile?: boolean;
}

/**
 * One rule can stand for several events: `performance` yields both the delay and the packet loss.
 */
const OF_DEVICES: readonly [rule: number, events: readonly string[]][] = [
  [DEVICE_EVENT.wentOffline, ['device_offline']],
  [DEVICE_EVENT.cameOnline, ['device_online']],
  [DEVICE_EVENT.tcpService, ['device_tcp_service']],
  [DEVICE_EVENT.performance, ['device_round_trip_delay', 'device_packet_loss']],
  [DEVICE_EVENT.configurationChanged, ['device_configuration_changed']],
];

const OF_SITES: readonly [name: keyof SiteAlerts, events: readonly string[]][] = [
  ['status', ['agent_offline', 'agent_online']],
  ['new_device', ['agent_new_device']],
  ['new_security_issue', ['agent_tcp_port_open']],
  ['network_performance_decay', ['agent_speed_test']],
  ['wan_change', ['agent_public_ip_changed']],
  ['lan_change', ['agent_lan_changed']],
];

/**
 * One of the two ways is enough: only `mobile` set gives true, while null or two missing flags
 * give false.
 */
const isTold = (told: Told | null | undefined): boolean => Boolean(told?.email || told?.mobile);

/** The events of which the person's own alerts tell, by the names that shared alerts have for them. */
export function toldMyself(watched: Agent | Device): readonly string[] {
  if (!hasAlertsOn()) return [];
  return watched.className === 'Device' ? toldOfDevice(watched) : toldOfSite();
}

function toldOfDevice({ id, sensors }: Device): readonly string[] {
  const { getAlertById, getDeviceCurrentAlert } = inject('alertService');
  // Without a current alert id 0 is looked up; if nothing is found, no rule counts, but services
  // and triggers still can.
  const rules = getAlertById(getDeviceCurrentAlert(id) ?? 0)?.event_handlers ?? [];
  const services = deviceSelectors.selectTcpSensorByDeviceId(store.getState(), id) ?? [];
  const triggers = (sensors?.oid ?? []).flatMap((sensor) => sensor.triggers ?? []);
  // 'device_tcp_service' can appear twice, by rule and by service. readWatchedEvents only asks
  // whether an id is included.
  return [
    ...OF_DEVICES.flatMap(([rule, events]) => (isTold(toldByRules(rules, rule)) ? events : [])),
    ...(services.some(({ alert }) => isTold(alert)) ? ['device_tcp_service'] : []),
    ...(triggers.some(({ channel }) => isTold(channel)) ? ['device_sensor_triggered'] : []),
  ];
}

function toldOfSite(): readonly string[] {
  // No site is passed in: these are the settings that alertService holds at the moment, and
  // without them the list is empty.
  const alerts = inject('alertService').data.agent_alerts;
  return OF_SITES.flatMap(([name, events]) => (isTold(alerts?.[name]) ? events : []));
}
