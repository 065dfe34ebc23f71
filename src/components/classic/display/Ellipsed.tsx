import { useState } from 'react';
import { Label, type LabelProps } from '@/kit/Label';
import { translate } from '../../forms.texts';

interface EllipsedProps extends Pick<LabelProps, 'size' | 'color'> {
  text: string;
  maxChar: number;
}

/** The beginning of a long text, with the rest on request. */
export function Ellipsed({ text, maxChar, ...look }: EllipsedProps) {
  const [isWhole, setWhole] = useState(text.length <= maxChar);
  if (isWhole) return <Label {...look}>{text}</Label>;
  return (
    <Label {...look}>
      {/* One more than asked for: what was cut elsewhere in the same way reads the same. */}
      {text.slice(0, Math.trunc(maxChar) + 1)}…{' '}
      <Label isLink onClick={() => setWhole(true)}>
        {translate('TEXT.SHOW_ALL')}
      </Label>
    </Label>
  );
}
