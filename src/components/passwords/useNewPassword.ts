import '../forms.texts';
import { useEffect, useState } from 'react';
import { isUncommon, type PasswordRule, passwordRules } from './passwordRules';

/** A new password, typed twice, with the rules that it must keep. */
export function useNewPassword(email?: string) {
  const [password, setPassword] = useState('');
  const [repeated, setRepeated] = useState('');
  const [latest, setLatest] = useState({ password: '', isUncommon: false });

  const ownRules = passwordRules(password, email);
  const isAsked = ownRules.every(({ valid }) => valid);
  useEffect(() => {
    if (!isAsked) return;
    let isTyped = true;
    void isUncommon(password).then((answer) => {
      if (isTyped) setLatest({ password, isUncommon: answer });
    });
    return () => {
      isTyped = false;
    };
  }, [isAsked, password]);

  const isAnswered = isAsked && latest.password === password;
  const rules: PasswordRule[] = [
    ...ownRules,
    {
      key: 'PASSWORD_CHECKER.NO_COMMON_PASSWORD',
      valid: isAnswered && latest.isUncommon,
      checking: isAsked && !isAnswered,
      isOpen: !isAsked,
    },
  ];
  const isStrong = rules.every(({ valid }) => valid);
  return {
    password,
    setPassword,
    repeated,
    setRepeated,
    rules,
    isStrong,
    /** It can be sent. */
    isValid: isStrong && repeated === password,
  };
}
