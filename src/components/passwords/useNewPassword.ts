import '../forms.texts';
import { useEffect, useState } from 'react';
import { isUncommon, type PasswordRule, passwordRules } from './passwordRules';

/**
 * Until then people are typing: whoever saw the digests of all beginnings of a password could find it
 * letter by letter.
 */
const PAUSE_IN_TYPING = 500;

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
    const pause = setTimeout(async () => {
      const answer = await isUncommon(password);
      if (isTyped) setLatest({ password, isUncommon: answer });
    }, PAUSE_IN_TYPING);
    return () => {
      isTyped = false;
      clearTimeout(pause);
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
