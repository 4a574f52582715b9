import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import { type CardForm, type FieldName, filledIn, isFull, type Needs, problemsIn } from './cardForm';

/** What stands in the fields of a card, and nowhere else. A problem shows once its field was left, or sent. */
export function useCardForm(start: CardForm, needs: Needs) {
  const [first] = useState(start);
  const [values, setValues] = useState(first);
  const [left, setLeft] = useState<readonly FieldName[]>([]);
  const inputs = useRef<{ [Name in FieldName]?: TextInput | null }>({});
  const problems = problemsIn(values, needs);
  const names = Object.keys(first) as FieldName[];
  const change = (name: FieldName, text: string) =>
    setValues((now) => ({ ...now, [name]: filledIn(now, name, text) }));

  return {
    values,
    isChanged: names.some((name) => values[name] !== first[name]),
    change,

    field: (name: FieldName) => ({
      ref: (input: TextInput | null) => {
        inputs.current[name] = input;
      },
      focus: () => inputs.current[name]?.focus(),
      value: values[name],
      onChangeText: (text: string) => change(name, text),
      onBlur: () => setLeft((before) => [...before, name]),
      problem: left.includes(name) || isFull(values, name) ? problems[name] : undefined,
    }),

    /** Whether the form can be sent. Otherwise the first field that keeps it is typed in next. */
    isRight(known: Partial<Needs> = {}) {
      const wrong = problemsIn(values, { ...needs, ...known });
      const [next] = names.filter((name) => wrong[name]);
      setLeft(names);
      inputs.current[next]?.focus();
      return !next;
    },
  };
}

export type CardFormState = ReturnType<typeof useCardForm>;
