import { neededScript } from '@/components/neededScript';
import { tellDemo } from '@/components/tellDemo';
import { isOnTop } from '@/kit/layers/layerStack';
import { openLayer } from '@/kit/layers/openLayer';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import { translate } from './access.texts';
import { checkConfigurationAccessRestriction } from './configurationAccess';
import { noteUnlockOffer, wasUnlockOffered } from './unlockOffer';

declare module '@/platform/injector' {
  interface Services {
    unlockDeviceService: UnlockDeviceService;
  }
}
declare module '@/platform/rootScope' {
  interface RootEvents {
    /** The credentials of this device are wanted. */
    openCredentialModal: [deviceId: number];
  }
}

type UnlockDeviceService = ReturnType<typeof createUnlockDeviceService>;

/** Asks for the credentials of a device. Purposes are written as in paths: "os-management". */
export function createUnlockDeviceService() {
  const isInDemo = isDemo();
  return {
    /** Panels wait with what they do to a device while one is being unlocked. */
    data: { unlockingDevice: false },
    checkConfigurationAccessRestriction,

    showUnlockNotice(deviceId: number, purpose?: string): void {
      void inject('tvxPopup').custom({
        iconClass: 'icon-lock',
        // It may be asked for on the screen of another one, which hangs on it.
        title: translate('DEVICE.UNLOCK.UNLOCK_TITLE', {
          device: inject('deviceService').getDevice(deviceId)?.enriched_name,
        }),
        subTitle: translate('DEVICE.UNLOCK.SOME_DEVICE_FEATURES_LOCKED_PASSWORD'),
        cssClass: 'tvx-plug-unlock-popup',
        contentTemplate: controllerNote(deviceId),
        buttons: [
          { text: translate('CANCEL'), type: 'tvx-neutral', onTap() {} },
          {
            text: translate('DEVICE.UNLOCK.UNLOCK'),
            type: 'tvx-positive',
            isOkButton: true,
            onTap: () => void inject('unlockDeviceService').unlockDevice(deviceId, purpose),
          },
        ],
      });
    },

    async unlockDevice(deviceId: number, purpose = 'device-management'): Promise<void> {
      if (isInDemo) return void tellDemo(translate('DEVICE.UNLOCK.DEMO_HINT'));
      const { UnlockPopup } = await neededScript(() => import('./UnlockPopup'));
      openLayer(UnlockPopup, { deviceId, purpose });
    },

    /** Offers the list of credentials, once for each device. */
    async displayLockedDeviceNotification(deviceId: number): Promise<void> {
      const device = inject('deviceService').getDevice(deviceId);
      if (!device) return;
      if (wasUnlockOffered(device)) return;
      if (!device.isOnline || device.isAuthenticated || !device.capabilities.authorizable) return;
      // Whoever has opened something is busy with that: there will be another time.
      if (!isOnTop(document.body)) return;
      noteUnlockOffer(device);
      const isWanted = await inject('tvxPopup').confirm({
        iconClass: 'icon-lock',
        title: translate('DEVICE.UNLOCK.PASSWORD_PROTECTED_TITLE'),
        subTitle: translate('DEVICE.UNLOCK.SOME_DEVICE_FEATURES_LOCKED_PASSWORD'),
        contentTemplate: controllerNote(deviceId),
        okText: translate('DEVICE.UNLOCK.UNLOCK'),
      });
      if (isWanted) rootScope.$broadcast('openCredentialModal', deviceId);
    },
  };
}

function controllerNote(deviceId: number) {
  const device = inject('deviceService').getDevice(deviceId);
  const { isWifiAccessPointController } = inject('internalTypeService');
  return (
    isWifiAccessPointController(device?.internal_type) && (
      <p className="tvx-popup-subtitle">
        {translate('DEVICE.UNLOCK.WIFI_ACCESS_POINT_CONTROLLER_NOTE')}
      </p>
    )
  );
}
