import { useState } from 'react';
import { leftToRight } from '../../core/language/leftToRight';
import { useTexts } from '../texts';

/** What the cloud takes as the name of a device, and as that of a home or a room. */
const rules = {
  device: {
    longest: 20,
    // Chinese and Latin letters, these with all their marks.
    accepts: /^[\u4e00-\u9fa5A-Za-zªºÀ-ÖØ-öø-ʯḀ-ỿ0-9_@ -]*$/,
    why: 'name_letters',
    signs: '_ @ -',
  },
  place: { longest: 32, accepts: /^[^'"\\&={}+?%]*$/, why: 'name_signs', signs: `' " \\ & = { } + ? %` },
} as const;

/**
 * A name that the user types into a `NameInput`. Keyboards make the letters of many languages out of others, so the field
 * takes whatever comes. What is wrong with the name is said once the field is left, or the name is to be saved.
 */
export function useName(of: keyof typeof rules, given = '') {
  const t = useTexts();
  const [typed, setTyped] = useState(given);
  const [isJudged, setJudged] = useState(false);
  const name = tidy(typed);

  const isChanged = name !== tidy(given);

  function problem() {
    // One that was given elsewhere may stay as it is.
    if (!isChanged) return undefined;
    const { longest, accepts, why, signs } = rules[of];
    if (!accepts.test(name)) return t(why, { signs: leftToRight(signs) });
    return name.length > longest ? t('name_length', { number: longest }) : undefined;
  }

  return {
    name,
    isChanged,
    /** Whether it can be saved. Where it can't, the field says why. */
    isRight() {
      setJudged(true);
      return !problem();
    },
    field: {
      value: typed,
      onChangeText: setTyped,
      onBlur() {
        setTyped(tidy);
        setJudged(true);
      },
      problem: isJudged ? problem() : undefined,
    },
  };
}

/** An iPhone parts the syllables of a word that isn't finished yet, and some keyboards write marks by themselves. */
const tidy = (typed: string) => typed.replaceAll('\u2006', '').normalize('NFC').trim();
