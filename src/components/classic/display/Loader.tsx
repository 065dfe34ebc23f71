import type { ReactNode } from 'react';
import { classNames } from '@/kit/htmlEnhancer';
import { LoadingBox } from '@/kit/LoadingBox';
import './Loader.css';

interface LoaderProps {
  /** Covers a whole part of the screen; otherwise it stands in a line, beside its message. */
  isGlobal?: boolean | undefined;
  message?: string | undefined;
  messageColor?: 'light-blue' | 'dark-gray' | 'medium-gray' | undefined;
  hideMsg?: boolean | undefined;
  spinnerSize?: 'small' | undefined;
  /** Takes up room of its own instead of covering what is around it. */
  position?: 'relative' | undefined;
  backgroundColor?: 'no-background' | undefined;
  children?: ReactNode;
}

/** The spinner of classic screens, for a part that loads. */
export function Loader({
  isGlobal = true,
  message,
  messageColor,
  hideMsg = false,
  spinnerSize,
  position,
  backgroundColor,
  children,
}: LoaderProps) {
  const text = !hideMsg && message && <span className="tvx-loader__message">{message}</span>;
  return (
    <LoadingBox
      loading
      spinnerWidth={spinnerSize === 'small' ? 20 : 40}
      {...(isGlobal ? { bottomText: text } : { rightText: text })}
      flexDirection="column"
      alignItems="center"
      justifyContent="center"
      className={classNames(
        'tvx-loader',
        messageColor && `tvx-${messageColor}`,
        spinnerSize && `tvx-${spinnerSize}-spinner`,
        position && `tvx-position-${position}`,
        backgroundColor && `tvx-${backgroundColor}`,
      )}
    >
      {children}
    </LoadingBox>
  );
}
