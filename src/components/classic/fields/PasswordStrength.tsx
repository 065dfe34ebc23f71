import { translate } from '../../forms.texts';
import { passwordStrength } from './passwordRating';
import './PasswordStrength.css';

interface PasswordStrengthProps {
  password: string;
  weak?: readonly string[] | undefined;
}

/** Three bars and a word for how hard a password is to guess. */
export function PasswordStrength({ password, weak }: PasswordStrengthProps) {
  if (!password) return null;
  const strength = passwordStrength(password, weak);
  return (
    <span className="tvx-password-strength" data-strength={strength}>
      <i />
      <i />
      <i />
      {translate(`FIELD.STRENGTH.${strength}`)}
    </span>
  );
}
