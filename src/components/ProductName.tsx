import { SvgIcon } from '@/kit/SvgIcon';
import './ProductName.css';

export function ProductName() {
  return (
    <span className="tvx-product">
      <SvgIcon iconName="menu-logo" size="large" />
      <span>
        <b>Tarvex</b> Pro
      </span>
    </span>
  );
}
