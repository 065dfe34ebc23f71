import { latestLifetime, runAfter } from '@/platform/lifetime';
import { liveChanged } from '@/platform/live';
import { rootScope } from '@/platform/rootScope';
import type { IconName } from '../SvgIcon';

declare module '@/platform/injector' {
  interface Services {
    globalLoaderService: typeof globalLoaderService;
  }
}
declare module '@/platform/rootScope' {
  interface RootEvents {
    /** The global loader or a toast is shown: spinners inside the screens hide. */
    hideLocalSpinner: [];
  }
}

const SUCCESS_SHOWN = 1800;
const ERROR_SHOWN = 3000;
const MESSAGE_KEPT = 300;

const loader = {
  display: false,
  message: '',
  toggle: true,
  displayConfirmed: false,
  displaySuccess: false,
  displayError: false,
  icon: 'tick-stroke' as IconName,
};

// The timers of an older toast must not hide what was shown since.
const nextShow = latestLifetime();

function showToast(message: string, isError: boolean, icon: IconName, shown: number): void {
  const lifetime = nextShow();
  Object.assign(loader, {
    message,
    icon,
    display: false,
    displayConfirmed: true,
    displaySuccess: !isError,
    displayError: isError,
  });
  runAfter(shown, globalLoaderService.hideLoader, lifetime);
  rootScope.$broadcast('hideLocalSpinner');
}

/** Blocks the screen while a request runs, then reports how it ended. */
export const globalLoaderService = {
  loader,

  /** `toggle` stays for later calls that don't give one. */
  showLoader(message = '', toggle = loader.toggle): void {
    nextShow();
    Object.assign(loader, {
      message,
      toggle,
      display: true,
      displayConfirmed: false,
      displaySuccess: false,
      displayError: false,
    });
    rootScope.$broadcast('hideLocalSpinner');
  },

  hideLoader(): void {
    Object.assign(loader, {
      display: false,
      displayConfirmed: false,
      displaySuccess: false,
      displayError: false,
    });
    runAfter(MESSAGE_KEPT, () => globalLoaderService.setMessage(''), nextShow());
    liveChanged();
  },

  setMessage(message: string): void {
    loader.message = message;
    liveChanged();
  },

  showSuccess(message: string, icon: IconName = 'tick-stroke'): void {
    showToast(message, false, icon, SUCCESS_SHOWN);
  },

  showError(message: string, icon: IconName = 'alert-stroke'): void {
    showToast(message, true, icon, ERROR_SHOWN);
  },
};
