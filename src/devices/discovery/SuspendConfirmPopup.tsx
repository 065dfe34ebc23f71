import type { ReactNode } from 'react';
import { Button } from '@/kit/Button';
import { Popup } from '@/kit/layers/Popup';
import { translate } from './discovery.texts';

interface SuspendConfirmPopupProps {
  title: string;
  content: string;
  show: boolean;
  onCloseClick: () => void;
  /** It closes only when this returns true. */
  onConfirm: () => boolean;
  /** Something is still missing. */
  disabled?: boolean;
  /** Below the text. */
  children?: ReactNode;
}

/** Asks before something that works by itself is suspended. */
export const SuspendConfirmPopup = ({
  content,
  onConfirm,
  disabled = false,
  ...popup
}: SuspendConfirmPopupProps) => (
  <Popup.Confirm
    {...popup}
    variant="negative"
    message={content}
    primaryButton={
      <Button disabled={disabled} onClick={() => onConfirm() && popup.onCloseClick()}>
        {translate('DEVICE.DEVICE_AUTO_DISCOVERY.CONFIRM_POPUP.CONFIRM_BUTTON')}
      </Button>
    }
  />
);
