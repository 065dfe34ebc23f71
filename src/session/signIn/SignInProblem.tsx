import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '@/platform/texts';
import type { Explanation } from './signInFailure';

interface SignInProblemProps {
  /** The fields that it is about are described by it: it may come while the loader still hides the form. */
  id: string;
  problem: Explanation | undefined;
}

/** Stands in the form all the time, so that a screen reader tells when it gets a text. */
export function SignInProblem({ id, problem }: SignInProblemProps) {
  return (
    <div id={id} role="alert">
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
