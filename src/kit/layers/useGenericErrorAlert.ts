import { type ComponentProps, useCallback } from 'react';
import { failureText } from '@/api/failure';
import { translate } from '../kit.texts';
import { Popup } from './Popup';
import { usePopupManager } from './PopupProvider';

type AlertProps = Omit<ComponentProps<typeof Popup.Alert>, 'show' | 'onCloseClick'>;

/** Gives a function that tells about a caught error in an alert. */
export function useGenericErrorAlert() {
  const { open } = usePopupManager();
  return useCallback(
    (error?: unknown, props?: AlertProps) => {
      open(Popup.Alert, {
        variant: 'negative',
        title: translate('ERROR'),
        message: failureText(error),
        ...props,
      });
    },
    [open],
  );
}
