/*
 * Draws a small option button around a count and passes the remaining props on to Button.
 */
import { Button, type ButtonProps } from './Button';
import { classNames } from './htmlEnhancer';
import './CounterButton.css';

/**
 * `variant` becomes only a class of the counter, since Button doesn't know "favourite"; Button
 * itself stays neutral.
 */
interface CounterButtonProps extends Omit<ButtonProps, 'variant' | 'children'> {
  text: string | number;
  variant?: 'positive' | 'negative' | 'favourite' | 'neutral' | undefined;
}

/** A count that leads to what it counts. */
export function CounterButton({
  text,
  variant = 'neutral',
  className,
  ...props
}: CounterButtonProps) {
  return (
    <Button
      type="option"
      height="small"
      data-testid="counterButtonComponent"
      {...props}
      className={classNames('tvx-counter', `tvx-counter--${variant}`, className)}
    >
      {text}
    </Button>
  );
}
