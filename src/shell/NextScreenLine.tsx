import { useStateChangeInProgress } from '@/components/useStateChangeInProgress';
import { translate } from './shell.texts';
import './NextScreenLine.css';

/** Where the script of the next screen takes a while, people see that their press has counted. */
export function NextScreenLine() {
  const [isInProgress] = useStateChangeInProgress();
  if (!isInProgress) return null;
  return (
    <div className="tvx-next-screen" role="progressbar" aria-label={translate('SHELL.OPENING')} />
  );
}
