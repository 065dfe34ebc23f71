import { useCurrentStateAndParams } from '@uirouter/react';
import { useEffect } from 'react';
import { failureText, isFailure } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { tellRefusal } from '@/api/write';
import { Loaded } from '@/components/Loaded';
import { openLibrary } from '../openScript';
import { scriptDetails, scripts } from '../scriptQuestions';
import { translate } from '../scripts.texts';
import { ScriptEditor } from './ScriptEditor';

/** A script: what it is called, its code, and what runs it. */
export function ScriptScreen() {
  const { params } = useCurrentStateAndParams();
  const driverId = Number.parseInt(params.driverId, 10);
  const isKnown = !Number.isNaN(driverId);
  const reply = useAnswer(isKnown ? scriptDetails(driverId) : undefined);
  // A link leads here without the list, which tells on which devices a script runs.
  useAnswer(scripts());

  const isGone = isFailure(reply.error, 404);
  useEffect(() => {
    if (!isGone) return;
    tellRefusal(translate('SCRIPTS.GONE'), failureText(reply.error));
    openLibrary();
  }, [isGone, reply.error]);

  // What is kept may be an older copy: whoever edits begins with what is stored now.
  const answer = reply.isLoading && !reply.answer ? undefined : reply.answer;
  return (
    <Loaded reply={{ ...reply, answer }}>
      {(driver) => <ScriptEditor key={driverId} driver={driver} />}
    </Loaded>
  );
}
