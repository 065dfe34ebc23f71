/*
 * Shows the logo beside the product name, its first word in bold.
 */
import { SvgIcon } from '@/kit/SvgIcon';
import { productName } from '@/platform/settings';
import './ProductName.css';

export function ProductName() {
  // Words after the second are not shown.
  const [name, addition] = productName().split(' ');
  return (
    <span className="tvx-product">
      <SvgIcon iconName="menu-logo" size="large" />
      <span>
        <b>{name}</b> {addition}
      </span>
    </span>
  );
}
