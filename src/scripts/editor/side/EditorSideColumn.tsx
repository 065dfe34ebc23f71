import { keepFocusIn } from '@/kit/layers/focusedPlace';
import { CustomActions } from './CustomActions';
import { DeviceSelection } from './DeviceSelection';
import { Functions } from './Functions';
import { Options } from './Options';
import { Parameters } from './Parameters';
import './EditorSideColumn.css';

/** Where a script is tried, what it can do, and the limits that it keeps to. */
export const EditorSideColumn = () => (
  <div ref={keepFocusIn} className="tvx-script-side">
    <DeviceSelection />
    <section className="tvx-card" data-testid="driver-settings">
      <Functions />
      <CustomActions />
    </section>
    <Parameters />
    <Options />
  </div>
);
