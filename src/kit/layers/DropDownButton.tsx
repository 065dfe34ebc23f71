/*
 * Opens arbitrary content from a button: in a layer anchored to it, or in a popup on the phone
 * app. Both share the trigger and the content prepared by dropDownItems, but each has its own
 * flag, isOpen or isPopupOpen. The anchored layer keeps its content itself; the popup gets it
 * through KeepAlive, whose provider stands outside the popup and so outlives it. Changes of
 * isOpen, whether from a press, the layer or the owner, reach onToggleDropdown through one effect.
 */
import type { Placement } from '@floating-ui/react-dom';
import {
  cloneElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useEffectEvent,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { isNativeApp } from '@/platform/platformDetector';
import { Button, type ButtonProps } from '../Button';
import { classNames } from '../htmlEnhancer';
import { translate } from '../kit.texts';
import { Label } from '../Label';
import { SvgIcon } from '../SvgIcon';
import { AnchoredLayer } from './AnchoredLayer';
import { type Clickable, dropDownItems } from './dropDownItems';
import { KeepAlive, KeepAliveProvider } from './KeepAlive';
import { Popup } from './Popup';
import './DropDownButton.css';

/**
 * With a trigger of the caller's own, the remaining button properties, className aside, are not
 * passed on to it.
 */
export interface DropDownButtonProps extends Omit<ButtonProps, 'ref' | 'children'> {
  children: ReactNode;
  /** The caller's own trigger, in place of the usual button. */
  button?: ReactElement<Clickable>;
  buttonPlaceholder?: string;
  placement?: Placement;
  dropdownWidth?: string;
  /**
   * A CSS length, as it is put into min(): with the default of 400px and 250px of
   * --available-height, the list grows to 250px at most.
   */
  dropdownMaxHeight?: string;
  /** Opens or closes the list from outside. */
  isDropDownOpen?: boolean;
  onToggleDropdown?(isOpen: boolean): void;
  /** After each press on the button. */
  onButtonClick?(): void;
  forceCloseOnInnerClick?: boolean;
  /** Presses on these leave the list open. */
  notTriggeringRefs?: readonly RefObject<Element | null>[];
  /** On the phone app the content opens in a popup of this title. */
  mobilePopupTitle?: string;
  ref?: Ref<{ open(): void }>;
}

/** A button with a list of anything below it, which keeps its state while it is closed. */
export function DropDownButton({
  children,
  button,
  buttonPlaceholder = '',
  disabled = false,
  placement = 'bottom',
  dropdownWidth = '300px',
  dropdownMaxHeight = '400px',
  isDropDownOpen = false,
  onToggleDropdown,
  onButtonClick,
  forceCloseOnInnerClick = false,
  notTriggeringRefs,
  mobilePopupTitle = 'Filter Items',
  className,
  ref,
  'data-testid': testId = 'DropDownButton',
  ...props
}: DropDownButtonProps) {
  const id = useId();
  // State and not a ref, so that the element's arrival causes another render, in which the layer
  // gets its anchor.
  const [container, setContainer] = useState<HTMLElement | null>(null);
  const [isOpen, setOpen] = useState(isDropDownOpen);
  const [isPopupOpen, setPopupOpen] = useState(false);
  const [askedFor, setAskedFor] = useState(isDropDownOpen);
  // Follows changes of the property, not its value. If the owner passes true and the user closes
  // the list, it stays closed until the property turns false and then true again. Setting askedFor
  // in the same step ends the repeated render.
  if (askedFor !== isDropDownOpen) {
    setAskedFor(isDropDownOpen);
    setOpen(isDropDownOpen);
  }

  // Starts with the first state, so mounting reports nothing, not even for a list that begins
  // open.
  const reported = useRef(isOpen);
  // As an effect event it calls the latest onToggleDropdown without making a new function from the
  // caller a reason to run the effect.
  const report = useEffectEvent(() => onToggleDropdown?.(isOpen));
  useEffect(() => {
    if (reported.current === isOpen) return;
    reported.current = isOpen;
    report();
  }, [isOpen]);

  function toggle() {
    // The check is needed here too, because a caller's own trigger is not given disabled.
    if (disabled) return;
    if (isNativeApp()) return setPopupOpen(!isPopupOpen);
    setOpen(!isOpen);
    onButtonClick?.();
  }
  useImperativeHandle(ref, () => ({ open: toggle }));

  const closeOnPress = forceCloseOnInnerClick ? () => setOpen(false) : undefined;
  const content = dropDownItems(children, isOpen || isPopupOpen, closeOnPress);
  // Spread last, so these win over the same properties from the caller; cloneElement likewise
  // replaces the onClick of a custom trigger.
  const trigger = { 'aria-expanded': isOpen, 'data-testid': testId, onClick: toggle };
  return (
    <KeepAliveProvider>
      <div
        ref={setContainer}
        className={classNames('tvx-drop-down-button', className)}
        data-testid="dropDownButtonContainer"
      >
        {button ? (
          cloneElement(button, trigger)
        ) : (
          <Button
            width="grow"
            rightIcon={<SvgIcon iconName="arrow-down" size={2} />}
            {...props}
            disabled={disabled}
            {...trigger}
          >
            <Label ellipsis size="small">
              {buttonPlaceholder}
            </Label>
          </Button>
        )}
      </div>
      {isNativeApp() ? (
        <Popup.Config
          show={isPopupOpen}
          onCloseClick={() => setPopupOpen(false)}
          title={mobilePopupTitle}
          hideSecondaryButton
          primaryButton={<Button onClick={() => setPopupOpen(false)}>{translate('CLOSE')}</Button>}
        >
          <KeepAlive id={id} className="tvx-full-width">
            {content}
          </KeepAlive>
        </Popup.Config>
      ) : (
        <AnchoredLayer
          anchor={container?.firstElementChild ?? null}
          isOpen={isOpen}
          onClose={() => setOpen(false)}
          placement={placement}
          distance={8}
          keepsContent
          ignored={notTriggeringRefs}
          style={{
            width: dropdownWidth,
            maxHeight: `min(${dropdownMaxHeight}, var(--available-height, 100vh))`,
          }}
          data-testid={`dropdownButton-${isOpen ? 'visible' : 'hidden'}`}
        >
          {content}
        </AnchoredLayer>
      )}
    </KeepAliveProvider>
  );
}
