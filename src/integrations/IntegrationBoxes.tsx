/*
 * Turns the boxes of one kind into sorted BaseBox buttons and decides what a click opens.
 * Connection comes from the set that the caller passes in, while the unfinished state is worked
 * out here from the current user.
 */
import { now } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { isNativeApp } from '@/platform/platformDetector';
import { productName, settings } from '@/platform/settings';
import { BaseBox } from './BaseBox';
import type { IntegrationBox } from './integrationBox';
import { translate } from './integrations.texts';

interface IntegrationBoxesProps {
  boxes: IntegrationBox[];
  /** Names of the connected services. */
  connected: ReadonlySet<string>;
}

/** Services of one kind: connected ones first, then by name. */
export function IntegrationBoxes({ boxes, connected }: IntegrationBoxesProps) {
  // A box without an isUnfinished check counts as finished.
  const unfinished = useLive(() => {
    const user = inject('userService').getUser();
    return boxes.filter((box) => box.isUnfinished?.(user)).map(({ serviceName }) => serviceName);
  });
  // The map makes a new array, so sorting leaves the caller's boxes in their order. A connected b
  // against an unconnected a gives 1 - 0 = 1 and puts b first; a difference of 0 lets the titles
  // decide.
  return boxes
    .map((box) => ({
      box,
      title: translate(box.name),
      isConnected: connected.has(box.serviceName),
      isUnfinished: unfinished.includes(box.serviceName),
    }))
    .sort(
      (a, b) =>
        Number(b.isConnected) - Number(a.isConnected) || a.title.localeCompare(b.title, 'en'),
    )
    .map(({ box, title, ...state }) => (
      <BaseBox
        key={box.serviceName}
        {...state}
        boxTitle={title}
        initials={box.initials}
        showNewLabel={
          box.isRecent && now() < Date.parse(settings.CONFIGURATIONS.NEW_SERVICES_EXPIRATION)
        }
        onClick={() => openIntegration(box)}
      />
    ));
}

/**
 * The native app only shows a notice. Elsewhere a box's own open takes precedence over its state.
 */
function openIntegration(box: IntegrationBox): void {
  if (isNativeApp()) {
    void inject('tvxPopup').alert({
      type: 'neutral',
      title: translate('EXTERNAL_INTEGRATIONS.SECTION_TITLE'),
      subTitle: translate('EXTERNAL_INTEGRATIONS.MOBILE_WARNING', { productName: productName() }),
    });
  } else if (box.open) box.open();
  else inject('router').stateService.go(box.state);
}
