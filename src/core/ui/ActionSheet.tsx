import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Icon } from './Icon';
import type { Presented } from './present';
import { Sheet } from './Sheet';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useTheme } from './theme';
import { useWindow } from './window';

export interface SheetHeading {
  title?: string;
  /** Stands under a title only. */
  message?: string;
}

interface ActionCardProps extends SheetHeading, Presented {
  boldTitle?: boolean;
  /** From side to side at the very bottom of the screen, with lower rows. */
  flush?: boolean;
  /** Says how to close the sheet, in a row under everything else. */
  cancelText?: string;
  /** A tap beside the sheet does nothing. */
  maskStays?: boolean;
  children: ReactNode;
}

/** A sheet of things to do. */
export function ActionCard({
  title,
  message,
  boldTitle,
  flush = false,
  cancelText,
  maskStays = false,
  children,
  ...sheet
}: ActionCardProps) {
  const theme = useTheme();
  const { bottom } = useWindow();
  return (
    <Sheet
      {...sheet}
      maskCloses={!maskStays}
      label={title}
      style={flush && [styles.flush, { paddingBottom: bottom }]}
    >
      {title && (
        <View style={styles.heading}>
          <Text role="heading" size={20} bold={boldTitle} align="center">
            {title}
          </Text>
          {message && (
            <Text dim align="center">
              {message}
            </Text>
          )}
        </View>
      )}
      {children}
      {cancelText && (
        <Touchable
          onPress={sheet.onClose}
          style={[
            styles.row,
            styles.cancel,
            { minHeight: rowHeight(flush), borderTopWidth: flush ? 10 : 4, borderColor: theme.line },
          ]}
        >
          <Text align="center">{cancelText}</Text>
        </Touchable>
      )}
    </Sheet>
  );
}

export interface ActionChoices<T> extends SheetHeading {
  options: readonly { label: string; value: T; color?: string }[];
  /** The value that is chosen now. */
  value?: T;
  onChange: (value: T) => void;
}

/** Offers a choice; choosing closes the sheet. */
export function ActionSheet<T extends string | number>({
  options,
  value,
  onChange,
  ...card
}: ActionChoices<T> & Omit<ActionCardProps, 'children'>) {
  const theme = useTheme();
  return (
    <ActionCard {...card}>
      <ScrollView style={styles.options} showsVerticalScrollIndicator={false}>
        {options.map((option, index) => {
          const chosen = option.value === value;
          const divided = index < options.length - 1;
          return (
            <Touchable
              key={option.value}
              role={value === undefined ? 'button' : 'radio'}
              aria-checked={chosen}
              onPress={() => {
                onChange(option.value);
                card.onClose();
              }}
              style={[
                styles.row,
                { minHeight: rowHeight(card.flush), borderColor: theme.line },
                divided && styles.divided,
              ]}
            >
              <Text color={chosen ? theme.primary : option.color} align="center">
                {option.label}
              </Text>
              {chosen && <Icon name="check" size={20} color={theme.primary} style={styles.tick} />}
            </Touchable>
          );
        })}
      </ScrollView>
    </ActionCard>
  );
}

const rowHeight = (flush?: boolean) => (flush ? 60 : 80);

const styles = StyleSheet.create({
  flush: { marginHorizontal: 0, marginBottom: 0, borderRadius: 10 },
  heading: { gap: 8, paddingHorizontal: 26, paddingTop: 40, paddingBottom: 28 },
  options: { flexGrow: 0, flexShrink: 1 },
  row: { alignItems: 'center', justifyContent: 'center', marginHorizontal: 25, paddingHorizontal: 28 },
  divided: { borderBottomWidth: 1 },
  cancel: { marginHorizontal: 0 },
  tick: { position: 'absolute', end: 0 },
});
