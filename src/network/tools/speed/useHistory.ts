/*
 * Reads the history of a period for a chart, but asks only while the chart is shown and the answer
 * at hand doesn't reach across the period. A failed reading is told in a popup.
 */
import { useEffect, useState } from 'react';
import type { Question } from '@/api/question';
import { useAnswer } from '@/api/useAnswer';
import { inject } from '@/platform/injector';
import { sameValues } from '@/platform/live';
import type { Series } from '../../diagnostics/diagnosticsHandler';
import { translate } from '../tools.texts';
import { coversPeriod, type Period } from './speedRows';
import './speed.texts';

/**
 * What was measured in a period. One within that which was read before asks nothing, also when other
 * figures were shown meanwhile.
 */
export function useHistory<Answer>(
  period: Period,
  isShown: boolean,
  ask: (from: number, to: number) => Question<Answer>,
  pointsOf: (answer: Answer) => Series<number>['series'],
) {
  // A hidden chart asks nothing until it is first shown.
  const [asked, setAsked] = useState(isShown ? period : undefined);
  const reply = useAnswer(asked && ask(asked.from, asked.to), { keepsFormer: true });
  const { answer, isFormer, hasFailed } = reply;
  // A former answer belongs to another question, so it may be shown but doesn't count as known.
  const isKnown = answer !== undefined && !isFormer && coversPeriod(pointsOf(answer), period);
  // Set while rendering; comparing by values ends the repetition once the period was asked for.
  if (isShown && !isKnown && !sameValues(asked, period)) setAsked(period);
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
