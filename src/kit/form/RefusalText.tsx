import type { Refused } from '@/api/write';
import './RefusalText.css';

/** What did not happen, and why: the service's words alone seldom say what they are about. */
export function RefusalText({ what, reason }: Refused) {
  return (
    <span className="tvx-refusal">
      <b>{what}</b>
      {reason}
    </span>
  );
}
