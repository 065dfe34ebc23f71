/*
 * Shows the steps to a new site in one line and stresses the current one.
 */
import { Fragment } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { translate } from './setup.texts';
import { configurableAgents } from './windows/configurableAgents';

/** The way to a site, and how far somebody has come. */
export function SetupSteps({ isDownloaded }: { isDownloaded: boolean }) {
  const { answer: waiting = [], hasFailed } = useAnswer(configurableAgents());
  // Counts from 0: a waiting collector gives step 2, even without a download here. Otherwise, or
  // after a failed request, a download gives 1 and none gives 0.
  const present = waiting.length > 0 && !hasFailed ? 2 : Number(isDownloaded);
  return (
    <p className="tvx-setup-header__steps">
      {translate('AGENT_SETUP_LAUNCHER.SECTION_SUBTITLE')
        .split(' » ')
        .map((step, index) => (
          <Fragment key={step}>
            {index > 0 && <span>»</span>}
            {index === present ? <strong aria-current="step">{step}</strong> : step}
          </Fragment>
        ))}
    </p>
  );
}
