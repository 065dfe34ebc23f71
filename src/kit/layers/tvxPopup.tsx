import { $localStorage } from '@/platform/localStorage';
import { translate } from './layers.texts';
import { openPopup, popups } from './openPopup';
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

/** Dialogs over the current screen, for code that isn't a component. */
export const tvxPopup = {
  popups,

  /** The promise settles when the popup closes, with the value of the button that closed it. */
  custom: openPopup,

  alert({ okText = translate('OK'), okType, okTestId, ...options }: TvxDialogOptions) {
    const ok = {
      text: okText,
      type: okType,
      isOkButton: true,
      'data-testid': okTestId,
      onTap() {},
    };
    return openPopup({ buttons: [ok], ...options });
  },

  confirm({
    okText = translate('OK'),
    okType = 'tvx-positive',
    okTestId,
    cancelText = translate('CANCEL'),
    cancelType = 'tvx-neutral',
    onOkButtonTap = () => true,
    onCancelButtonTap = () => false,
    ...options
  }: TvxConfirmOptions) {
    return openPopup({
      buttons: [
        { text: cancelText, type: cancelType, isCancelButton: true, onTap: onCancelButtonTap },
        {
          text: okText,
          type: okType,
          isOkButton: true,
          'data-testid': okTestId,
          onTap: onOkButtonTap,
        },
      ],
      ...options,
    });
  },

  /** The same contract as `custom`, in a plainer frame. */
  customFlat: (options: TvxPopupOptions) => openPopup({ ...options, isFlat: true }),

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
    return openPopup({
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
