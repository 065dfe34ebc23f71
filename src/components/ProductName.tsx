import { SvgIcon } from '@/kit/SvgIcon';
import { settings } from '@/platform/settings';
import './ProductName.css';

export function ProductName() {
  return (
    <span className="tvx-product">
      <SvgIcon iconName="menu-logo" size="large" />
      <span>
        <b>Tarvex</b>
        {settings.APPLICATION_IDENTIFIER === 'tarvex' && ' Pro'}
      </span>
    </span>
  );
}
