import { cutOffWork } from '@/api/cutOffWork';
import { SvgIcon } from '@/kit/SvgIcon';
import { useLive } from '@/platform/live';

/** Work that the end of the session has cut off. It may still be ending when this shows. */
export function CutOffWork() {
  const lines = useLive(cutOffWork);
  return (
    <div role="status">
      {lines.length > 0 && (
        <div className="tvx-sign-in__problem">
          <SvgIcon iconName="warning" />
          <div>
            {lines.map((line) => (
              <div key={line}>{line}.</div>
            ))}
          </div>
        </div>
      )}
    </div>
  );
}
