import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/platform/texts';
import type { Explanation } from './signInFailure';

/** Stands in the form all the time, so that a screen reader tells when it gets a text. */
export function SignInProblem({ problem }: { problem: Explanation | undefined }) {
  return (
    <div role="alert">
      {problem && (
        <div className="tvx-sign-in__problem">
          <SvgIcon iconName="warning" />
          <span>
            {problem.title && <b>{translate(problem.title)}</b>}
            {translate(problem.message)}
          </span>
        </div>
      )}
    </div>
  );
}
