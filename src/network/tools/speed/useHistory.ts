import { useEffect, useState } from 'react';
import type { Question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { inject } from '@/platform/injector';
import { sameValues } from '@/platform/live';
import type { Series } from '../../diagnostics/diagnosticsHandler';
import { translate } from '../tools.texts';
import { coversPeriod, type Period } from './speedRows';
import './speed.texts';

/** What was measured in a period. One within that which was read before asks nothing. */
export function useHistory<Answer>(
  period: Period,
  /** The question for a period; without one nothing is asked. */
  ask: ((from: number, to: number) => Question<Answer>) | undefined,
  pointsOf: (answer: Answer) => Series<number>['series'],
) {
  const [asked, setAsked] = useState(period);
  const reply = useAnswer(ask?.(asked.from, asked.to), { keepsFormer: true });
  const { answer, isFormer, hasFailed } = reply;
  const isKnown = answer !== undefined && !isFormer && coversPeriod(pointsOf(answer), period);
  if (!isKnown && !sameValues(asked, period)) setAsked(period);
  useEffect(() => {
    if (hasFailed) void tellFailure();
  }, [hasFailed]);
  return reply;
}

const tellFailure = () =>
  inject('tvxPopup').alert({
    type: 'negative',
    iconClass: 'notice2',
    title: translate('SORRY'),
    subTitle: translate('SPEED_TEST.SOMETHING_WENT_WRONG_HISTORY'),
  });
