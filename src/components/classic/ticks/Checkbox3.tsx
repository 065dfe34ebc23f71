import type { ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { InputContainer, InputDescription, InputTitle } from '@/kit/InputContainer';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { ClassicTick, type ClassicTickProps } from './ClassicTick';
import { TickRow } from './TickRow';
import './Checkbox3.css';

interface Tick extends ClassicTickProps {
  title?: ReactNode;
  description?: ReactNode;
  /** Where the box stands; "spaced" puts the texts at one end of the row and the box at the other. */
  layout?: 'left' | 'right' | 'standalone' | 'spaced' | undefined;
  noSidePadding?: boolean | undefined;
  /** The ground that it stands on, where that isn't the one of its screen. */
  theme?: 'light' | 'dark' | undefined;
  hasLockIcon?: boolean | undefined;
  errorMessage?: string | undefined;
}
type Kind =
  | { type?: 'standard' | 'key' | 'attention' | undefined; featureIcon?: undefined }
  | { type: 'feature'; featureIcon?: IconName | undefined };

const tones = {
  standard: 'light-blue',
  key: 'light-blue',
  feature: 'online',
  attention: 'offline',
} as const;

const grounds = { light: 'tvx-day', dark: 'tvx-night' } as const;

/** A check box with a title and a description, coloured by what it means. */
export function Checkbox3({
  type = 'standard',
  featureIcon,
  title,
  description,
  layout = 'left',
  noSidePadding = false,
  theme,
  hasLockIcon = false,
  errorMessage,
  ...tick
}: Tick & Kind) {
  return (
    <TickRow
      control={<ClassicTick {...tick} />}
      labelPosition={layout === 'left' ? 'right' : 'left'}
      tone={tones[type]}
      errorMessage={errorMessage}
      className={classNames(
        'tvx-checkbox-3',
        `tvx-checkbox-3--${layout}`,
        noSidePadding && 'tvx-checkbox-3--no-side-padding',
        theme && grounds[theme],
      )}
    >
      {layout !== 'standalone' && (
        <InputContainer.Text disabled={tick.disabled ?? false}>
          <InputTitle>
            {featureIcon && <SvgIcon iconName={featureIcon} size={2} />}
            {title}
            {hasLockIcon && <SvgIcon iconName="lock" size={1} />}
          </InputTitle>
          {description && <InputDescription>{description}</InputDescription>}
        </InputContainer.Text>
      )}
    </TickRow>
  );
}
