import { kebabCase } from '@/domain/devices/facts/accessKeys';
import type { IconName } from '@/kit/SvgIcon';
import { translate } from './access.texts';

interface PurposeWords {
  name: string;
  description: string;
  icon: IconName;
}

/** What a key opens, in words. */
export function purposeWords(purpose: string): PurposeWords {
  switch (kebabCase(purpose)) {
    case 'configuration-management':
      return {
        name: translate('CONFIGURATION_MANAGEMENT'),
        description: translate(
          'DEVICE.DETAILS.CONFIGURATION_MANAGER.PURPOSE_CONFIGURATION_DESCRIPTION',
        ),
        icon: 'purpose-configuration',
      };
    case 'custom-driver-management':
      return {
        name: translate('CUSTOM_DRIVER_MANAGEMENT'),
        description: translate(
          'DEVICE.DETAILS.CONFIGURATION_MANAGER.PURPOSE_CUSTOM_DRIVER_DESCRIPTION',
        ),
        icon: 'purpose-driver',
      };
    case 'device-management':
      return {
        name: translate('DEVICE_MANAGEMENT'),
        description: translate('DEVICE.DETAILS.CONFIGURATION_MANAGER.PURPOSE_DEVICE_DESCRIPTION'),
        icon: 'purpose-device',
      };
    case 'os-management':
      return {
        name: translate('OS_MANAGEMENT'),
        description: translate(
          'DEVICE.DETAILS.CONFIGURATION_MANAGER.PURPOSE_OS_MANAGEMENT_DESCRIPTION',
        ),
        icon: 'purpose-os',
      };
    default:
      return {
        name: 'Unknown Service',
        description: "Tarvex can't recognize this service",
        icon: 'key',
      };
  }
}
