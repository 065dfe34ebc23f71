/*
 * Puts a sign-up screen into the frame and the styles of the sign-in panel. The caller gives the
 * heading and the content; below the content stands a link to the sign-in, which carries the
 * target along so that the visit can still end where it was going.
 */
import type { ReactNode } from 'react';
import { StateLink } from '@/components/StateLink';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { isNativeApp } from '@/platform/platformDetector';
import { WelcomeFrame } from '../welcome/WelcomeFrame';
import { translate } from './signUp.texts';
import '../signIn/SignInPanel.css';
import './SignUpPanel.css';

interface SignUpPanelProps {
  /**
   * Serves twice: as the visible heading and as the name of the main region for screen readers.
   */
  title: string;
  /** Beside the title. */
  step?: string;
  /** Where the visit was going. */
  target: { stateToGo?: string; stateToGoParams?: object };
  /** The first screen of its kind: phones have no other button that leads to the one before. */
  leadsBack?: boolean;
  children: ReactNode;
}

/** Stands where the sign-in stands. */
export function SignUpPanel({
  title,
  step,
  target,
  leadsBack = false,
  children,
}: SignUpPanelProps) {
  // The back button needs both leadsBack and the native app. It uses the history of the page, so
  // it returns to whatever came before, not to a fixed screen.
  return (
    <WelcomeFrame isPanelOpen>
      <main tabIndex={-1} className="tvx-sign-in tvx-day" aria-label={title}>
        {leadsBack && isNativeApp() && (
          <Button
            type="navigation"
            className="tvx-sign-up__back"
            leftIcon={<SvgIcon iconName="arrow-back" />}
            onClick={() => history.back()}
          >
            {translate('SIGNUP.BACK')}
          </Button>
        )}
        <div className="tvx-sign-in__content tvx-sign-up">
          <header className="tvx-sign-up__heading">
            <h1>{title}</h1>
            {step && <span>{step}</span>}
          </header>
          {children}
          <p className="tvx-sign-up__other">
            {translate('SIGNUP.HAVE_ACCOUNT')}{' '}
            <StateLink to="welcome" params={target}>
              {translate('SIGNUP.SIGN_IN')}
            </StateLink>
          </p>
        </div>
      </main>
    </WelcomeFrame>
  );
}
