import { isIphone } from '@/platform/platformDetector';
import { Input, type InputProps } from './Input';

/**
 * Gives what was typed, for `typedNumber` to read. It is a text for the browser, whose own field for
 * numbers makes 265 of "26,5", and changes the number under a turning wheel.
 */
export const NumberInput = (props: InputProps) => (
  // The decimal keys of an iPhone have no minus.
  <Input inputMode={isIphone() ? 'text' : 'decimal'} autoComplete="off" {...props} />
);
