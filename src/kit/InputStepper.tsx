/*
 * Keeps an index into a list of values and moves it by one with a minus and a plus button. The
 * index lives here; an owner may set it through `selectedIndex`, and hears of each step through
 * the callbacks. With a confirm callback an extra button reports the index, and it is disabled
 * while the index equals the default.
 */
import { useState } from 'react';
import { Box, type BoxProps } from './Box';
import { Button } from './Button';
import { translate } from './kit.texts';
import { Label } from './Label';
import { SvgIcon } from './SvgIcon';

interface InputStepperProps extends Omit<BoxProps, 'values'> {
  values?: readonly (string | number)[];
  /** The first choice, which needs no confirmation. */
  defaultValueIndex?: number;
  /** Moves the choice from outside. */
  selectedIndex?: number | undefined;
  /**
   * Both step callbacks receive the index after the step: going back from 2 reports 1.
   */
  onPrevClick?(index: number): void;
  onNextClick?(index: number): void;
  /** Given, a choice counts only once it is confirmed. */
  onConfirmClick?(index: number): void;
  confirmButtonIsVisible?: boolean;
}

/** Steps through a few values in their order. */
export function InputStepper({
  values = [],
  defaultValueIndex = 0,
  selectedIndex,
  onPrevClick,
  onNextClick,
  onConfirmClick,
  confirmButtonIsVisible = true,
  ...props
}: InputStepperProps) {
  // Without values this is 0, so at index 0 both buttons are disabled and the label shows a dash.
  const last = Math.max(values.length - 1, 0);
  const [index, setIndex] = useState(values.length > 0 ? defaultValueIndex : 0);
  // The values may come later than the wish.
  const wish = `${selectedIndex} of ${values.length}`;
  // Starts as a text that no wish equals, so the first draw applies the wish too.
  const [lastWish, setLastWish] = useState('');
  // Setting state while drawing needs this guard, or it would repeat without end. A wish of 2 with
  // no values gives "2 of 0" and moves nothing; once five values arrive, "2 of 5" differs and sets
  // index 2. Later steps by the person stay, as the wish is then unchanged.
  if (lastWish !== wish) {
    setLastWish(wish);
    if (selectedIndex !== undefined && values[selectedIndex] !== undefined) setIndex(selectedIndex);
  }

  // Does not check the range itself: the `disabled` conditions of the buttons keep the index
  // between 0 and `last`.
  function step(next: number, tell: ((index: number) => void) | undefined) {
    setIndex(next);
    tell?.(next);
  }

  return (
    <Box center="vertically" role="group" {...props} data-testid="InputStepper-container">
      <Button
        type="option"
        variant="positive"
        height="small"
        data-testid="InputStepper-prev-button"
        aria-label={translate('STEPPER.PREVIOUS')}
        disabled={index <= 0}
        onClick={() => step(index - 1, onPrevClick)}
      >
        <SvgIcon iconName="minus" />
      </Button>
      <Label
        data-testid="InputStepper-label"
        aria-live="polite"
        size="light"
        fontStyle="bold"
        ellipsis
        mx="sm"
      >
        {values[index] ?? '-'}
      </Label>
      <Button
        type="option"
        variant="positive"
        height="small"
        data-testid="InputStepper-next-button"
        aria-label={translate('STEPPER.NEXT')}
        disabled={index >= last}
        onClick={() => step(index + 1, onNextClick)}
      >
        <SvgIcon iconName="plus" />
      </Button>
      {onConfirmClick && confirmButtonIsVisible && values.length > 0 && (
        <Button
          variant="positive"
          height="small"
          ml="md"
          data-testid="InputStepper-confirm-button"
          disabled={index === defaultValueIndex}
          onClick={() => onConfirmClick(index)}
        >
          {translate('STEPPER.CONFIRM')}
        </Button>
      )}
    </Box>
  );
}
