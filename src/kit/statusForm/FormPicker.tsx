/*
 * Makes a frame the button of a drop-down and keeps the two in step. Opening or closing the list
 * sets `isOpen`, which the content of the button passes to the frame as focus, together with the
 * value. The new status then travels back out through `onStatusChange`, so that the picker can
 * disable the drop-down and tell its caller. The content is a component of its own because it must
 * stand inside the frame to read its context.
 */
import {
  type ReactNode,
  type Ref,
  use,
  useCallback,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { Label } from '../Label';
import { DropDownButton } from '../layers/DropDownButton';
import { useOnResize } from '../useOnResize';
import {
  FormContainer,
  type FormContainerProps,
  FrameContext,
  type FrameIcon,
} from './FormContainer';
import { computeColor, type FormStatus } from './formStatus';

interface PickerValue {
  placeholder?: string | undefined;
  value?: string | undefined;
  /** Shown in place of the value. */
  displayedValue?: string | undefined;
  onStatusChange?: ((status: FormStatus) => void) | undefined;
}

/** What a picker shows in its frame. */
export function FormPickerButton({
  isDropdownOpen,
  placeholder,
  value,
  displayedValue,
  onStatusChange,
}: PickerValue & { isDropdownOpen: boolean }) {
  const { status, onChange, triggerFocus } = use(FrameContext);
  // As an effect event it calls the latest callback without making the effect depend on it; the
  // picker passes a new function on each render. The caller hears of the first status and of later
  // ones, pointer moves in and out included.
  const report = useEffectEvent((current: FormStatus) => onStatusChange?.(current));
  useEffect(() => report(status), [status]);
  // An open list counts as focus, and an empty or missing value as not filled in.
  const follow = useEffectEvent(() => {
    triggerFocus(isDropdownOpen);
    onChange(value);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the frame follows these
  useEffect(() => follow(), [isDropdownOpen, value]);
  // `||` also skips empty strings. A displayed value changes only the text: whether the frame
  // counts as filled in depends on `value`.
  const text = displayedValue || value || placeholder;
  return (
    text && (
      <Label data-testid="formPickerButtonContent" color={computeColor(status).textColor} ellipsis>
        {text}
      </Label>
    )
  );
}

interface FormPickerProps
  extends Omit<PickerValue, 'isDropdownOpen'>,
    Pick<FormContainerProps, 'initialStatus' | 'suffix'> {
  icon?: FrameIcon | undefined;
  /** What drops down. */
  children: ReactNode;
  forceCloseOnInnerClick?: boolean | undefined;
  /** In pixels; as wide as the field unless told otherwise. */
  dropdownWidthCustomWidth?: number | undefined;
  'aria-label': string;
  ref?: Ref<{ open(): void }>;
}

/**
 * In pixels, like the margin.
 */
const HIGHEST = 400;
const MARGIN = 16;

/** A field that opens a list of anything below it. */
export function FormPicker({
  initialStatus,
  suffix,
  icon = { iconName: 'arrow-down' },
  children,
  forceCloseOnInnerClick = false,
  dropdownWidthCustomWidth,
  'aria-label': label,
  onStatusChange,
  ref,
  ...value
}: FormPickerProps) {
  const [isOpen, setOpen] = useState(false);
  // Starts from the initial status so that a disabled picker is disabled on its first render,
  // before the frame has reported.
  const [behaviour, setBehaviour] = useState(initialStatus?.behaviour);
  // These hold until the frame has been measured.
  const [size, setSize] = useState({ width: 300, height: 0 });
  const measure = useCallback(
    ({ clientWidth, clientHeight }: Element) =>
      setSize({ width: clientWidth, height: clientHeight }),
    [],
  );
  const frame = useOnResize<HTMLElement>(measure);
  // Half of what the field leaves of the window, less a margin: the space above or below a field
  // in the middle. A window of 800 and a field of 40 give 364; a window of 1000 gives 464, which
  // is then held to 400.
  const room = Math.trunc((window.innerHeight - size.height) / 2 - MARGIN);
  return (
    <DropDownButton
      {...(ref && { ref })}
      width="grow"
      disabled={behaviour === 'disabled'}
      dropdownWidth={`${dropdownWidthCustomWidth ?? size.width}px`}
      dropdownMaxHeight={`${Math.min(room, HIGHEST)}px`}
      onToggleDropdown={setOpen}
      forceCloseOnInnerClick={forceCloseOnInnerClick}
      className="tvx-form-picker"
      mobilePopupTitle={label}
      button={
        <FormContainer
          Component="button"
          type="button"
          aria-label={label}
          aria-disabled={behaviour === 'disabled'}
          ref={frame}
          initialStatus={initialStatus}
          suffix={suffix}
          icon={icon}
        >
          <FormPickerButton
            {...value}
            isDropdownOpen={isOpen}
            onStatusChange={(status) => {
              // The status lives in the frame, below the drop-down, so this is how the drop-down
              // learns that it is disabled.
              setBehaviour(status.behaviour);
              onStatusChange?.(status);
            }}
          />
        </FormContainer>
      }
    >
      {children}
    </DropDownButton>
  );
}
