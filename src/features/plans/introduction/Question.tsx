import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../core/ui/Icon';
import { Text } from '../../../core/ui/Text';
import { Touchable } from '../../../core/ui/Touchable';

/** A question that opens its answer, if there is one. */
export function Question({
  question,
  elementId,
  children,
}: {
  question: string;
  elementId: string;
  children: ReactNode;
}) {
  const [open, setOpen] = useState(false);
  const hasAnswer = Boolean(children);
  return (
    <View>
      <Touchable
        onPress={hasAnswer ? () => setOpen(!open) : undefined}
        throttle={false}
        aria-expanded={hasAnswer ? open : undefined}
        elementId={elementId}
        style={styles.question}
      >
        <Text size={14} bold style={styles.words}>
          {question}
        </Text>
        {hasAnswer && <Icon name={open ? 'up' : 'down'} size={20} />}
      </Touchable>
      {open && <View style={styles.answer}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  question: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  words: { flex: 1, lineHeight: 20 },
  answer: { paddingBottom: 8 },
});
