import { useCurrentStateAndParams } from '@uirouter/react';
import { useEffect, useState } from 'react';
import { failureText, isFailure } from '@/api/failure';
import { useAnswer } from '@/api/useAnswer';
import { tellRefusal } from '@/api/write';
import { Loaded } from '@/components/Loaded';
import { LoadingBox } from '@/kit/LoadingBox';
import { openLibrary } from '../openScript';
import { scriptDetails } from '../scriptQuestions';
import { translate } from '../scripts.texts';
import { ScriptEditor } from './ScriptEditor';

/** A script: what it is called, its code, and what runs it. */
export function ScriptScreen() {
  const { params } = useCurrentStateAndParams();
  const driverId = Number.parseInt(params.driverId, 10);
  // An address without a number leads to no script.
  if (Number.isNaN(driverId)) return <LoadingBox loading center="both" width="100%" />;
  return <OpenedScript key={driverId} driverId={driverId} />;
}

function OpenedScript({ driverId }: { driverId: number }) {
  const reply = useAnswer(scriptDetails(driverId));

  // What is known may be older than what a colleague has saved: whoever edits begins with what is stored now.
  const [isCurrent, setCurrent] = useState(false);
  const isAnswered = reply.answer !== undefined && !reply.isLoading && !reply.hasFailed;
  if (isAnswered && !isCurrent) setCurrent(true);

  // Whoever has it open keeps what was typed, and hears of it with the next save.
  const isGone = !isCurrent && isFailure(reply.error, 404);
  useEffect(() => {
    if (!isGone) return;
    tellRefusal(translate('SCRIPTS.GONE'), failureText(reply.error));
    openLibrary();
  }, [isGone, reply.error]);

  return (
    <Loaded reply={{ ...reply, answer: isCurrent ? reply.answer : undefined }}>
      {(driver) => <ScriptEditor driver={driver} />}
    </Loaded>
  );
}
