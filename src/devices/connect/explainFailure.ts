import '../merged/merged.texts';
import { failureText, isFailure, NO_ANSWER } from '@/api/failure';
import type { Device } from '@/domain/devices/Device';
import type { C2eService } from '@/domain/devices/remoteConnections';
import type { IconName } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import { translate } from './connect.texts';
import { clearSavedPages } from './savedSessions';
import type { openSessionWindow } from './sessionWindow';

interface Attempt {
  device: Device;
  service: C2eService;
  /** The window that waits for the connection. */
  shown: ReturnType<typeof openSessionWindow> | undefined;
  again: () => void;
}

/** False for what nobody can say anything about. */
export function explainFailure(
  error: unknown,
  { device, service, shown, again }: Attempt,
): boolean {
  if (isUnreachable(error)) {
    clearSavedPages(device);
    shown?.close();
    const { enriched_name: name } = device;
    offerAgain(again, {
      iconClass: 'unreachable',
      title: translate('CONNECT.UNREACHABLE'),
      // Without any answer the device is not to blame: it may be one's own connection.
      subTitle: isFailure(error, NO_ANSWER)
        ? failureText(error)
        : translate('CONNECT.UNREACHABLE_HINT', { name, port: service.port }),
    });
    return true;
  }
  if (!isFailure(error) || !error.description) return false;
  const reason = failureText(error);
  shown?.tell(reason);
  const inNewWindow = () => {
    shown?.close();
    again();
  };
  offerAgain(inNewWindow, {
    iconClass: 'notice2',
    title: translate('CONNECT.NOT_OPENED'),
    subTitle: reason,
  });
  return true;
}

const isUnreachable = (error: unknown): boolean =>
  isFailure(error) &&
  (error.code === 'AGENT_UNREACHABLE' || [504, NO_ANSWER].includes(error.status));

/** The session is there: the next press leads to it at once. */
export const explainBlocked = (again: () => void): void =>
  offerAgain(again, {
    iconClass: 'notice2',
    title: translate('CONNECT.BLOCKED'),
    subTitle: translate('CONNECT.BLOCKED_HINT'),
  });

function offerAgain(
  again: () => void,
  words: { iconClass: IconName; title: string; subTitle: string },
): void {
  void inject('tvxPopup').confirm({
    forceOpening: true,
    type: 'positive',
    cancelText: translate('CLOSE'),
    okText: translate('TRY_AGAIN'),
    // Within the press, so that the browser lets a window open.
    onOkButtonTap: () => again(),
    ...words,
  });
}

export function tellMainInterface(): void {
  void inject('tvxPopup').alert({
    forceOpening: true,
    iconClass: 'alert-stroke',
    title: translate('CONNECT.TITLE'),
    subTitle: translate('MERGE_DEVICES.CONNECT_POPUP'),
    userGuideLink: translate('MERGE_DEVICES.GUIDE_LINK'),
  });
}
