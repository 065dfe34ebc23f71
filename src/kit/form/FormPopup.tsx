import { useRef } from 'react';
import { classNames } from '../htmlEnhancer';
import { translate } from '../kit.texts';
import { PopupFrame } from '../layers/PopupFrame';
import { UserGuideLink } from '../layers/UserGuideLink';
import { type IconName, SvgIcon } from '../SvgIcon';
import { Form, type FormProps } from './Form';
import { tellGoesOn } from './tellGoesOn';
import './FormPopup.css';

interface FormPopupProps extends Omit<FormProps, 'onCancel' | 'onSaved'> {
  open: boolean;
  onClose: () => void;
  /** Leads to the step before; its button takes the place of "Cancel". */
  onBack?: (() => void) | undefined;
  title: string;
  subTitle?: string | undefined;
  icon?: IconName | undefined;
  cssClass?: string | undefined;
  /** The page of the user guide about it. */
  userGuideLink?: string | undefined;
  'data-testid'?: string | undefined;
}

/** A short form over the screen. It stays open, with what was typed, until the service accepts it. */
export function FormPopup({
  open,
  onClose,
  onBack,
  title,
  subTitle,
  icon,
  cssClass,
  userGuideLink,
  'data-testid': testId,
  ...form
}: FormPopupProps) {
  const card = useRef<HTMLElement>(null);
  return (
    <PopupFrame
      ref={card}
      data-testid={testId}
      show={open}
      onHide={(reason) => {
        // A press beside it would lose what was typed.
        if (reason === 'backdrop') return;
        tellGoesOn(card.current);
        onClose();
      }}
      title={title}
      subTitle={subTitle}
      aside={userGuideLink && <UserGuideLink link={userGuideLink} text={translate('KIT.GUIDE')} />}
      hasCircle={false}
      icon={
        icon && (
          <span className="tvx-form-popup__icon">
            <SvgIcon iconName={icon} size={2} />
          </span>
        )
      }
      cardClassName={classNames('tvx-popup--typed', cssClass)}
      buttons={[]}
    >
      <Form
        {...form}
        onCancel={onBack ?? onClose}
        {...(onBack && { cancelText: translate('KIT.BACK') })}
        onSaved={onClose}
      />
    </PopupFrame>
  );
}
