/*
 * Shows the state of globalLoaderService: a blocking layer with a spinner while display is set,
 * and a banner once displayConfirmed is. Both use the same message, and displayError only turns
 * the banner and its urgency.
 */
import { useLive } from '@/platform/live';
import { MessageBanner } from '../messages/MessageBanner';
import { globalLoaderService } from './globalLoaderService';
import { ModalLayer } from './ModalLayer';
import { Notices } from './Notices';
import { TvxSpinner } from './TvxSpinner';
import './GlobalLoader.css';

/**
 * Taken once, so the service has to change this object in place; a new one would go unnoticed.
 */
const { loader } = globalLoaderService;
/**
 * A copy, so values already read stay unchanged when the service writes to the loader.
 */
const readLoader = () => ({ ...loader });

/** The loader that blocks the screen, and the notice that tells how it ended. */
export function GlobalLoader() {
  const { display, displayConfirmed, displayError, message, toggle, icon } = useLive(readLoader);
  return (
    <>
      <ModalLayer show={display} isPassing className="tvx-global-loader" aria-label={message}>
        <div className="tvx-global-loader__card">
          <TvxSpinner displaySpinner isGlobal message={message} toggle={toggle} />
        </div>
      </ModalLayer>
      <Notices isUrgent={displayError}>
        {displayConfirmed && (
          <MessageBanner
            variant={displayError ? 'negative' : 'success'}
            titleIconName={icon}
            titleText={message}
            titleTextThreshold={Number.POSITIVE_INFINITY}
          />
        )}
      </Notices>
    </>
  );
}
