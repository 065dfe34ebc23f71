/*
 * Gives for each service the text keys of its name, guide and connect button, so shared pieces
 * such as ServiceCard can look them up by service name.
 */
import type { TextKey } from '@/platform/texts';
import type { ServiceName } from './cloudConnection';
import './cloudControllers.texts';

/**
 * Keys, not words: whoever shows them has to translate them first.
 */
interface ExternalService {
  name: TextKey;
  guide: TextKey;
  connect: TextKey;
}

/**
 * Record makes an entry compulsory for each name in Connections, so a new service doesn't compile
 * without its texts.
 */
export const externalServices: Record<ServiceName, ExternalService> = {
  'cisco-meraki': {
    name: 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CISCO_MERAKI_CLOUD',
    guide: 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.LEARN_MORE_MERAKI_URL',
    connect: 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CONNECT_ACCOUNT_MERAKI',
  },
  unifi: {
    name: 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.UBIQUITI_UNIFI_CONTROLLER',
    guide: 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.LEARN_MORE_UNIFI_URL',
    connect: 'DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.CONNECT_ACCOUNT_UNIFI',
  },
};
