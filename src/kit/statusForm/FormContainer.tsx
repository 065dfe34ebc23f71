/*
 * Keeps the status of one field in a reducer, shares it through a context and shows it as class
 * names and colours. The content reports its value, focus and errors through the callbacks of the
 * context, while the frame itself watches the pointer. Each report passes through `nextStatus`,
 * and the result redraws the frame and reaches whatever reads the context.
 */
import { createContext, type ReactNode, useMemo, useReducer } from 'react';
import { Box, type BoxProps } from '../Box';
import type { ColorName } from '../colors';
import { classNames } from '../htmlEnhancer';
import { Label } from '../Label';
import { type IconName, SvgIcon } from '../SvgIcon';
import { computeColor, type FormStatus, nextStatus, restingStatus } from './formStatus';
import './FormContainer.css';

export interface FrameIcon {
  iconName: IconName;
  /** Names it for screen readers, when it can be pressed. */
  label?: string;
  onClick?: () => void;
}

/**
 * The frame sets its pointer enter and leave handlers after these props, so handlers passed for
 * those two are replaced.
 */
export interface FormContainerProps extends BoxProps {
  initialStatus?: Partial<FormStatus> | undefined;
  /** A text after the content, such as a unit. */
  suffix?: ReactNode;
  icon?: FrameIcon | undefined;
}

interface Frame {
  status: FormStatus;
  isDisabled: boolean;
  /**
   * The frame keeps only whether there is a value; the text itself stays with the field.
   */
  onChange: (value: string | undefined) => void;
  triggerFocus: (flag: boolean) => void;
  triggerError: (flag: boolean) => void;
}

const nothing = () => {};
/**
 * Without a frame around it a field still renders: it looks at rest, and its reports go nowhere.
 */
export const FrameContext = createContext<Frame>({
  status: restingStatus,
  isDisabled: false,
  onChange: nothing,
  triggerFocus: nothing,
  triggerError: nothing,
});

/** The frame of a field that shows in its colours how the field is. */
export function FormContainer({
  initialStatus,
  suffix,
  icon,
  className,
  children,
  ...props
}: FormContainerProps) {
  // `initialStatus` counts on the first render only; later changes to it do not reach the reducer.
  // Parts it leaves out are taken from the resting status.
  const [status, send] = useReducer(nextStatus, { ...restingStatus, ...initialStatus });
  const isDisabled = status.behaviour === 'disabled';
  // Keeps the same object until the status changes, so a redraw of the parent alone does not
  // redraw the readers of the context. `send` is stable and needs no place in the list.
  const frame = useMemo<Frame>(
    () => ({
      status,
      isDisabled,
      onChange: (value) => send({ type: 'change', value }),
      triggerFocus: (flag) => send({ type: 'focus', flag }),
      triggerError: (flag) => send({ type: 'error', flag }),
    }),
    [status, isDisabled],
  );
  const { textColor, iconColor } = computeColor(status);
  const hasEnd = Boolean(suffix || icon);
  return (
    <FrameContext value={frame}>
      <Box
        data-testid="formContainerWrapper"
        {...props}
        className={classNames(
          'tvx-form-container',
          ...Object.values(status),
          isDisabled && 'tvx-form-container--not-allowed',
          className,
        )}
        onPointerEnter={() => send({ type: 'hover', flag: true })}
        onPointerLeave={() => send({ type: 'hover', flag: false })}
      >
        <Box
          gap={1}
          width="100%"
          alignItems="center"
          justifyContent={children && hasEnd ? 'space-between' : 'flex-end'}
        >
          {children}
          {hasEnd && (
            <Box gap={1} alignItems="center">
              {suffix && (
                <Label data-testid="formContainerSuffix" color={textColor}>
                  {suffix}
                </Label>
              )}
              {icon && <End {...icon} color={iconColor} disabled={isDisabled} />}
            </Box>
          )}
        </Box>
      </Box>
    </FrameContext>
  );
}

function End({
  iconName,
  label,
  onClick,
  color,
  disabled,
}: FrameIcon & { color: ColorName; disabled: boolean }) {
  const drawn = <SvgIcon iconName={iconName} size={2} color={color} />;
  // Without a handler the icon is only a drawing. This matters where the frame is itself a button,
  // as in the picker, since a button may not contain another.
  if (!onClick) return drawn;
  return (
    <button type="button" aria-label={label} disabled={disabled} onClick={onClick}>
      {drawn}
    </button>
  );
}
