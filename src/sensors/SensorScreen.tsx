import type { ReactNode } from 'react';
import { Apart } from '@/kit/Apart';
import { keepFocusIn } from '@/kit/layers/focusedPlace';
import { MetricsUsage } from './budget/MetricsUsage';
import type { SensorPlace } from './sensorPlace';
import './SensorScreen.css';

interface SensorScreenProps {
  place: SensorPlace;
  /** Below what the site may still measure: ways to add sensors. */
  beside?: ReactNode;
  children: ReactNode;
}

/** A tab with sensors of a device; beside them stands what its site may still measure. */
export function SensorScreen({
  place: { agentId, deviceId },
  beside,
  children,
}: SensorScreenProps) {
  return (
    <div ref={keepFocusIn} className="tvx-sensor-screen">
      <div>
        <div className="tvx-sensor-screen__sensors">
          <Apart>{children}</Apart>
        </div>
        <div className="tvx-sensor-screen__beside">
          <Apart>
            <MetricsUsage agentId={agentId} deviceId={deviceId} />
            {beside}
          </Apart>
        </div>
      </div>
    </div>
  );
}
