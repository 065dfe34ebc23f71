import type { ReactNode } from 'react';
import type { Reply } from '@/api/useAnswer';
import { LoadingBox } from '@/kit/LoadingBox';
import { ErrorPlaceholder } from './ErrorPlaceholder';

interface LoadedProps<Answer> {
  reply: Pick<Reply<Answer>, 'answer' | 'hasFailed' | 'askAgain'>;
  /** What comes first, or fails. Where it grows above switches, they would move under the pointer. */
  after?: Pick<Reply<unknown>, 'answer' | 'hasFailed'> | undefined;
  children: (answer: Answer) => ReactNode;
}

/** What the service answers, once it has: until then a spinner, or what failed and a way to try again. */
export function Loaded<Answer>({ reply, after, children }: LoadedProps<Answer>) {
  const { answer, hasFailed, askAgain } = reply;
  const isTooEarly = after?.answer === undefined && after?.hasFailed === false;
  if (answer !== undefined && !isTooEarly) return children(answer);
  if (answer === undefined && hasFailed)
    return <ErrorPlaceholder show onTryAgainClickCallback={askAgain} />;
  return <LoadingBox loading center="both" width="100%" />;
}
