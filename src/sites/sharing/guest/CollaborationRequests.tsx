/*
 * Lists the sites that others offer to the user, with a button to answer each offer. The list
 * comes from the store; pressing the button hands the request to answerRequest, which asks, sends
 * and reports. After an answer that went through, the user is led home with a short delay, unless
 * the screen is left, another offer is taken up or a transition is already running.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/domain/core/store';
import { selectCollaborationRequest } from '@/domain/organizations/tableSelectors';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { Placeholder } from '@/kit/Placeholder';
import { inject } from '@/platform/injector';
import { latestLifetime, runAfter, useLifetime } from '@/platform/lifetime';
import { answerRequest } from './answerRequest';
import { goHome } from './goHome';
import { translate } from './guest.texts';
import './guest.css';

/** Long enough to read what became of the answer. */
const UNTIL_HOME = 2000;

/** Another screen may take its time to open: whoever chose it is not led elsewhere. */
function goHomeUnlessLeaving() {
  // The router's globals hold a transition only while one is under way. Leaving may have begun
  // although this screen still stands, so its lifetime alone would not tell.
  if (!inject('router').globals.transition) goHome();
}

/** Sites that others offer to this user. */
export function CollaborationRequests() {
  const requests = useSelector((state: RootState) => selectCollaborationRequest(state));
  const screen = useLifetime();
  // Whoever goes on to the next offer is not led away from it.
  const [nextAnswer] = useState(() => latestLifetime());

  async function answer(request: (typeof requests)[number]) {
    // Ends as soon as either signal does. It is made before the question is put, so pressing the
    // next button stops an earlier timer at once: an offer answered at 0 ms and another opened at
    // 1500 ms means no way home at 2000 ms.
    const lifetime = AbortSignal.any([screen, nextAnswer()]);
    // False, after a dismissed question or a failed request, leaves the user on the list to try
    // again.
    if (await answerRequest(request)) runAfter(UNTIL_HOME, goHomeUnlessLeaving, lifetime);
  }

  return (
    <div className="tvx-guest-screen">
      {requests.length === 0 ? (
        <Placeholder
          iconName="team"
          title={translate('SHARING.NO_REQUESTS')}
          hint={translate('SHARING.NO_REQUESTS_HINT')}
        />
      ) : (
        <TitledCard title={translate('SHARING.UNANSWERED')} count={requests.length}>
          <ul>
            {requests.map((request) => (
              <CardRow
                key={request.id}
                name={request.displayName}
                hint={translate('SHARING.OFFERED_BY', {
                  owner: request.accessRight?.granting_user?.name,
                })}
              >
                <Button
                  type="option"
                  aria-label={translate('SHARING.ANSWER_ABOUT', { site: request.displayName })}
                  onClick={() => void answer(request)}
                >
                  {translate('SHARING.ANSWER')}
                </Button>
              </CardRow>
            ))}
          </ul>
        </TitledCard>
      )}
    </div>
  );
}
