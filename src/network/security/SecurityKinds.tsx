/*
 * Lists the kinds of findings as links, each with a count and a hint. The counts come from two
 * requests: one for the findings of the scans and one for the number of new devices, so either can
 * fail while the other is shown. A last step puts the keyboard focus back when the list is built
 * anew after a change of kind.
 */
import { useEffect, useRef } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { cameFrom } from '@/components/cameFrom';
import { StateLink } from '@/components/StateLink';
import { classNames } from '@/kit/htmlEnhancer';
import { SvgIcon } from '@/kit/SvgIcon';
import { newDevicesOfLastDay } from '@/sites/site/lastDay';
import { type SecurityKind, securityKinds } from './findingKinds';
import { translate } from './security.texts';
import { useFindings } from './useFindings';
import './SecurityKinds.css';

interface SecurityKindsProps {
  siteId: number;
  /** The one beside it. */
  selected: SecurityKind | undefined;
}

/** The kinds of findings, each with what is still to look at. */
export function SecurityKinds({ siteId, selected }: SecurityKindsProps) {
  const { findings, isKnown, isOffered, reply } = useFindings(siteId);
  const discovered = useAnswer(newDevicesOfLastDay(siteId));
  const countOf = (kind: SecurityKind): string => {
    if (kind !== 'device_discovery') {
      const count = findings[kind].open.length;
      // Comes before the check for known findings: a dash instead of 0 keeps an unscanned site
      // from looking as if it had been found in order. Open findings left on such a site are still
      // counted.
      if (!isOffered && count === 0) return '–';
      if (isKnown) return String(count);
      // Empty while the request is under way, so that no number is shown too early.
      return reply.hasFailed ? translate('SECURITY.UNKNOWN') : '';
    }
    const { answer, hasFailed } = discovered;
    // The fallback applies to a missing answer but not to 0, so a day without new devices shows
    // "0".
    return hasFailed ? translate('SECURITY.UNKNOWN') : String(answer ?? '');
  };
  const hintOf = (kind: SecurityKind) => {
    if (kind === 'device_discovery') return <small>{translate('SECURITY.LAST_DAY')}</small>;
    // Counts new findings among the open ones; those marked as safe do not add to it. At 0 the
    // hint is left out.
    const count = findings[kind].open.filter(({ isNew }) => isNew).length;
    return (
      count > 0 && (
        <small className="tvx-security-kinds__new">
          {translate('SECURITY.NEW_COUNT', { count })}
        </small>
      )
    );
  };
  const list = useFocusOfKind();
  return (
    <nav ref={list} className="tvx-security-kinds" aria-label={translate('SECURITY.KINDS')}>
      {securityKinds.map(({ kind, label, icon }) => (
        <StateLink
          key={kind}
          to={stateOf(kind)}
          activeClassName=""
          className={classNames(
            'tvx-security-kinds__kind',
            kind === selected && 'tvx-security-kinds__kind--selected',
          )}
        >
          <SvgIcon iconName={icon} />
          <span className="tvx-security-kinds__label">
            {translate(label)}
            {hintOf(kind)}
          </span>
          <b>{countOf(kind)}</b>
          <SvgIcon iconName="chevron-right" size="tiny" className="tvx-security-kinds__further" />
        </StateLink>
      ))}
    </nav>
  );
}

const stateOf = (kind: SecurityKind) => `app.agent.security.${kind}`;

/** Each kind is a screen to the router. Whoever goes through them by keyboard stays on the list. */
function useFocusOfKind() {
  const list = useRef<HTMLElement>(null);
  // Runs once after the list is first drawn, and so relies on the list being built anew for each
  // kind.
  useEffect(() => {
    // The body has the focus when the element that held it was removed. If something else has it
    // by now, it is left there.
    if (document.activeElement !== document.body) return;
    // Whoever arrives from elsewhere keeps the usual start of the page; the focus moves just
    // between the screens of this list.
    if (!cameFrom(['app.agent.security', ...securityKinds.map(({ kind }) => stateOf(kind))]))
      return;
    list.current?.querySelector<HTMLElement>('[aria-current]')?.focus();
  }, []);
  return list;
}
