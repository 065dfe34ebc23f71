import { PopupFrame } from '../layers/PopupFrame';
import { type IconName, SvgIcon } from '../SvgIcon';
import { Form, type FormProps } from './Form';
import './FormPopup.css';

interface FormPopupProps extends Omit<FormProps, 'onCancel' | 'onSaved'> {
  open: boolean;
  onClose: () => void;
  title: string;
  subTitle?: string | undefined;
  icon?: IconName | undefined;
  'data-testid'?: string | undefined;
}

/** A short form over the screen. It stays open, with what was typed, until the service accepts it. */
export function FormPopup({
  open,
  onClose,
  title,
  subTitle,
  icon,
  'data-testid': testId,
  ...form
}: FormPopupProps) {
  return (
    <PopupFrame
      data-testid={testId}
      show={open}
      // A press beside it would lose what was typed.
      onHide={(reason) => reason !== 'backdrop' && onClose()}
      title={title}
      subTitle={subTitle}
      hasCircle={false}
      icon={
        icon && (
          <span className="tvx-form-popup__icon">
            <SvgIcon iconName={icon} size={2} />
          </span>
        )
      }
      cardClassName="tvx-form-popup"
      buttons={[]}
    >
      <Form {...form} onCancel={onClose} onSaved={onClose} />
    </PopupFrame>
  );
}
