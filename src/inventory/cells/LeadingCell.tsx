/*
 * Wraps a table value so that a click goes to another screen, with a loading mark until the
 * transition ends. Where the user may not open that screen, the bare value is shown, with no click
 * and no tracking.
 */
import { useRouter } from '@uirouter/react';
import { type ReactNode, useState } from 'react';
import { WithHoverCell, WithHoverCellButton } from '@/kit/table/cells/WithHoverCell';
import { inject } from '@/platform/injector';
import { trackItemClick } from '../tracking';

interface LeadingCellProps {
  to: string;
  params: Record<string, unknown>;
  /** What the pointer is offered: "Details"; without it the value is a button itself. */
  buttonText?: string | undefined;
  'data-testid'?: string;
  buttonTestId?: string;
  children: ReactNode;
}

/** A value that leads to the screen behind it. */
export function LeadingCell({
  to,
  params,
  buttonText,
  buttonTestId,
  children,
  ...props
}: LeadingCellProps) {
  const { stateService } = useRouter();
  const [isLeaving, setLeaving] = useState(false);
  // Stands after the hooks, which React must meet in the same order on each render.
  if (!inject('canOpen')(to)) return children;

  function leave() {
    trackItemClick();
    setLeaving(true);
    // Passed for success and refusal alike, so a transition that is stopped also ends the loading
    // mark.
    const stay = () => setLeaving(false);
    stateService.go(to, params).then(stay, stay);
  }
  return (
    <WithHoverCell
      {...props}
      onClick={leave}
      forceIsVisible={isLeaving}
      hoverButton={
        buttonText && (
          <WithHoverCellButton loading={isLeaving} data-testid={buttonTestId}>
            {buttonText}
          </WithHoverCellButton>
        )
      }
    >
      {children}
    </WithHoverCell>
  );
}
