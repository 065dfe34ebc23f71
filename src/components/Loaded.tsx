import type { ReactNode } from 'react';
import type { Reply } from '@/api/useAnswer';
import { LoadingBox } from '@/kit/LoadingBox';
import { ErrorPlaceholder } from './ErrorPlaceholder';

interface LoadedProps<Answer> {
  reply: Pick<Reply<Answer>, 'answer' | 'hasFailed' | 'askAgain'>;
  children: (answer: Answer) => ReactNode;
}

/** What the service answers, once it has: until then a spinner, or what failed and a way to try again. */
export function Loaded<Answer>({ reply, children }: LoadedProps<Answer>) {
  const { answer, hasFailed, askAgain } = reply;
  if (answer !== undefined) return children(answer);
  if (hasFailed) return <ErrorPlaceholder show onTryAgainClickCallback={askAgain} />;
  return <LoadingBox loading center="both" width="100%" />;
}
