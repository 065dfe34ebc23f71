const LETTERS_SPOKEN_WITH_A_VOWEL = 'aedhilmnorsx';

/** Puts "A" or "An" in front, by the sound of the first word: "An hour clock", "A user". */
export function indefiniteArticle(text: string): string {
  return `${soundsLikeVowel(/\w+/.exec(text)?.[0]) ? 'An' : 'A'} ${text}`;
}

function soundsLikeVowel(word = ''): boolean {
  const lower = word.toLowerCase();
  const isSpelledWithVowel = LETTERS_SPOKEN_WITH_A_VOWEL.includes(lower.charAt(0));
  if (!word || /^(honest|hour|hono)/.test(lower)) return true;
  if (word.length === 1) return isSpelledWithVowel;
  // Abbreviations that are spelled out: "an FBI agent", but "a FJORD".
  if (
    /(?!FJO|[HLMNS]Y.|RY[EO]|SQU|(F[LR]?|[HL]|MN?|N|RH?|S[CHKLMNPTVW]?|X(YL)?)[AEIOU])[FHLMNRSX][A-Z]/.test(
      word,
    )
  ) {
    return true;
  }
  // Vowels that sound like "you" or "one".
  if (/^(e[uw]|onc?e\b|uni([^nmd]|mo)|u[bcfhjkqrst][aeiou])/.test(lower)) return false;
  if (/^U[NK][AIEO]/.test(word)) return false;
  if (word === word.toUpperCase()) return isSpelledWithVowel;
  return /^([aeiou]|y(b[lor]|cl[ea]|fere|gg|p[ios]|rou|tt))/.test(lower);
}
