import { $localStorage } from '@/platform/localStorage';
import { translate } from '@/platform/texts';
import { ClassicPopup } from './ClassicPopup';
import { openLayer } from './openLayer';
import { SortingList } from './SortingList';
import type {
  SortingChoice,
  TvxConfirmOptions,
  TvxDialogOptions,
  TvxPopupOptions,
  TvxSortingOptions,
} from './tvxPopupOptions';

declare module '@/platform/injector' {
  interface Services {
    tvxPopup: typeof tvxPopup;
  }
}

interface Request {
  options: TvxPopupOptions;
  /** Set once the popup is shown. */
  close?(value?: unknown): void;
  settle(value?: unknown): void;
}

const popups: Record<string, { close(): void } | undefined> = {};
let waiting: Request[] = [];
const shown = new Set<Request>();

function show(request: Request): void {
  shown.add(request);
  const { close, closed } = openLayer(ClassicPopup, request.options);
  request.close = close;
  closed.then((value) => {
    shown.delete(request);
    request.settle(value);
    const next = shown.size === 0 && waiting.shift();
    if (next) show(next);
  });
}

function enterById(request: Request): void {
  const { popupId } = request.options;
  if (!popupId) return;
  const { settle } = request;
  const entry = {
    close() {
      waiting = waiting.filter((other) => other !== request);
      if (request.close) request.close();
      else request.settle();
    },
  };
  request.settle = (value) => {
    // A newer popup may have taken the id since.
    if (popups[popupId] === entry) delete popups[popupId];
    settle(value);
  };
  popups[popupId] = entry;
}

/** The promise settles when the popup closes, with the value of the button that closed it. */
function custom(options: TvxPopupOptions): Promise<unknown> {
  return new Promise((settle) => {
    const request: Request = { options, settle };
    enterById(request);
    if (options.forceOpening || shown.size === 0) show(request);
    else waiting.push(request);
  });
}

/** Dialogs over the current screen, for code that isn't a component. */
export const tvxPopup = {
  /** The open and waiting popups that have a `popupId`. */
  popups,

  custom,

  alert({ okText = translate('OK'), okType, ...options }: TvxDialogOptions) {
    const ok = { text: okText, type: okType, isOkButton: true, onTap() {} };
    return custom({ buttons: [ok], ...options });
  },

  confirm({
    okText = translate('OK'),
    okType = 'tvx-positive',
    cancelText = translate('CANCEL'),
    cancelType = 'tvx-neutral',
    onOkButtonTap = () => true,
    onCancelButtonTap = () => false,
    ...options
  }: TvxConfirmOptions) {
    return custom({
      buttons: [
        { text: cancelText, type: cancelType, isCancelButton: true, onTap: onCancelButtonTap },
        { text: okText, type: okType, isOkButton: true, onTap: onOkButtonTap },
      ],
      ...options,
    });
  },

  /** The same contract as `custom`, in a plainer frame. */
  customFlat: (options: TvxPopupOptions) => custom({ ...options, isFlat: true }),

  /** The usual failure. */
  error: () =>
    tvxPopup.alert({
      type: 'negative',
      iconClass: 'notice2',
      title: translate('ERROR'),
      subTitle: translate('SOMETHING_WENT_WRONG'),
    }),

  sorting({
    sortingByOptions,
    sortingOptionsSelected,
    sortingUniqueKey,
    sortingOptionsCallback,
    ...options
  }: TvxSortingOptions) {
    const chosen = sortingUniqueKey
      ? $localStorage.getObject(sortingUniqueKey, sortingOptionsSelected)
      : sortingOptionsSelected;
    const choose = (choice: SortingChoice) => {
      if (sortingUniqueKey) $localStorage.setObject(sortingUniqueKey, choice);
      sortingOptionsCallback?.(choice);
    };
    return custom({
      title: translate('POPUP.SORTING'),
      buttons: [{ text: translate('CANCEL'), isCancelButton: true, onTap() {} }],
      contentTemplate: ({ closeCurrentPopup }) => (
        <SortingList
          options={sortingByOptions}
          chosen={chosen}
          onChoose={(choice) => {
            choose(choice);
            closeCurrentPopup();
          }}
        />
      ),
      ...options,
    });
  },
};
