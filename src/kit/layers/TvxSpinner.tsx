import { useEffect, useEffectEvent } from 'react';
import { rootScope } from '@/platform/rootScope';
import { Spinner } from '../Spinner';
import { SpinnerMessage } from './SpinnerMessage';
import './TvxSpinner.css';

interface TvxSpinnerProps {
  displaySpinner: boolean;
  /** The global loader takes over: this one is to hide. */
  onHide?(): void;
  message?: string | undefined;
  /** That of the global loader itself, which stays. */
  isGlobal?: boolean;
  toggle?: boolean;
  hideMsg?: boolean;
  width?: number;
}

/** A spinner with a message, for a part of a screen. */
export function TvxSpinner({
  displaySpinner,
  onHide,
  message,
  isGlobal = false,
  toggle,
  hideMsg = false,
  width = 44,
}: TvxSpinnerProps) {
  const hide = useEffectEvent(() => onHide?.());
  useEffect(() => (isGlobal ? undefined : rootScope.$on('hideLocalSpinner', hide)), [isGlobal]);
  if (!displaySpinner) return null;
  return (
    <div className="tvx-spinner-with-message">
      <Spinner width={width} />
      {!hideMsg && <SpinnerMessage key={message} message={message} toggle={toggle} />}
    </div>
  );
}
