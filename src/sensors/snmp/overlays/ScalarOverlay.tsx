/*
 * Shows a linked overlay of single values as a card with one row for each value. The layout gives
 * the names and the order, deviceVariables gives the measured values, and the two are matched by
 * path. Where the layout tells no single values, rows are made from the variables themselves. A
 * second answer tells which variables have alerts.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { aboutVariable } from '@/components/variables/aboutVariable';
import { CallToActionContext } from '@/components/variables/callToActionContext';
import { HistoryModalManager } from '@/components/variables/HistoryModalManager';
import { WithCallToActionCell } from '@/components/variables/WithCallToActionCell';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { richUnitParser } from '@/kit/values/richUnitParser';
import { alertedVariables } from '@/requests/alerts/monitoringProfiles';
import { deviceVariables, type Variable } from '@/requests/variables/variableRequests';
import type { SensorPlace } from '../../sensorPlace';
import { untilNextLook, whyEmpty } from './emptyOverlay';
import type { MibOverlay, OverlayValue } from './mibOverlays';
import { UnlinkOverlay } from './UnlinkOverlay';
import './ScalarOverlay.css';

/**
 * Made once outside the component, so the context gets the same object at each render and its
 * readers are not rendered again for nothing.
 */
const entity = { entityName: 'DEVICE' } as const;

interface ScalarOverlayProps {
  place: SensorPlace;
  overlay: MibOverlay;
}

/** A ready-made set of single values, with their names. */
export function ScalarOverlay({ place, overlay }: ScalarOverlayProps) {
  const { agentId, deviceId } = place;
  const { display_name, variable_path, layout } = overlay;
  const reply = useAnswer(deviceVariables(agentId, deviceId, variable_path), {
    // Asks again after 10 seconds while no variable is known, and after five minutes once there is
    // one.
    every: (known) => untilNextLook(Boolean(known?.length)),
  });
  // Until this is answered, or if it never is, no value counts as alerted; the values do not wait
  // for it.
  const { answer: alerted = [] } = useAnswer(alertedVariables(agentId, deviceId));
  // True only for an answer that is known and empty. Without an answer the comparison is with
  // undefined, so the hint does not show while the first one is awaited.
  const isMissing = reply.answer?.length === 0;
  return (
    <CallToActionContext value={entity}>
      <HistoryModalManager>
        <TitledCard
          title={display_name}
          hint={isMissing && whyEmpty(overlay)}
          actions={<UnlinkOverlay place={place} overlay={overlay} />}
          className="tvx-scalar-overlay"
        >
          <Loaded reply={reply}>
            {(variables) => (
              <ul>
                {(layout.scalars ?? variables.map(nameless(variable_path))).map((scalar) => {
                  // With the path "a/b" and the suffix "temp" this is "a/b/temp". It must equal
                  // the path of the variable exactly, or the row shows a dash.
                  const path = `${variable_path}/${scalar.variable_path_suffix}`;
                  const variable = variables.find((one) => one.path === path);
                  return (
                    <CardRow key={path} name={scalar.display_name}>
                      <div className="tvx-scalar-overlay__value">
                        <ScalarValue
                          agentId={agentId}
                          deviceId={deviceId}
                          scalar={scalar}
                          variable={variable}
                          isAlerted={variable !== undefined && alerted.includes(variable.id)}
                        />
                      </div>
                    </CardRow>
                  );
                })}
              </ul>
            )}
          </Loaded>
        </TitledCard>
      </HistoryModalManager>
    </CallToActionContext>
  );
}

/** Without the names that people gave to the values, those of the variables are left. */
const nameless =
  (overlayPath: string) =>
  ({ path, unit }: Variable): OverlayValue => {
    // The 1 skips the slash: "a/b/temp" under "a/b" is cut from position 4 and leaves "temp". The
    // row above joins both again, so cutting and joining must stay in step.
    const suffix = path.slice(overlayPath.length + 1);
    return { display_name: suffix, variable_path_suffix: suffix, units: unit };
  };

interface ScalarValueProps extends Omit<SensorPlace, 'onDeviceUpdate'> {
  scalar: OverlayValue;
  variable: Variable | undefined;
  isAlerted: boolean;
}

function ScalarValue({ agentId, deviceId, scalar, variable, isAlerted }: ScalarValueProps) {
  const { display_name, units } = scalar;
  // A value that has no variable gets a bare dash, without the cell and its history button. A
  // variable with an empty value also shows a dash, but keeps them.
  if (!variable) return '-';
  return (
    <WithCallToActionCell
      agentId={agentId}
      deviceId={deviceId}
      columnLabel={display_name}
      columnUnit={units ?? undefined}
      renderHistoryButton
      {...aboutVariable(variable)}
      hasMonitoringProfileBound={isAlerted}
      justifyContent="flex-end"
    >
      <b>{variable.value ? richUnitParser(variable.value, units) : '-'}</b>
    </WithCallToActionCell>
  );
}
