import { StyleSheet, View } from 'react-native';
import type { Shown } from '../../core/screen/useLoad';
import { cardRadius } from '../../core/ui/Card';
import { PageTitle } from '../../core/ui/PageTitle';
import { Text } from '../../core/ui/Text';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { Button } from '../components/Button';
import { FailedRow } from '../components/FailedRow';
import { Screen, type ScreenProps } from '../components/Screen';
import type { PushMessage } from './message';

export interface Answer {
  text: string;
  elementId: string;
  onPress: () => void;
}

interface MessageAnswerProps extends Pick<ScreenProps, 'loading' | 'shows'> {
  /** Missing while it loads, and where the cloud no longer keeps it. */
  message?: PushMessage;
  time?: string;
  /** Nobody could say how the matter stands. */
  unread?: Shown;
  /** What can still be answered: yes, then no. */
  answers?: [accept: Answer, decline: Answer];
  /** How the matter ended, where there is nothing left to answer. */
  outcome?: string;
}

/** A page with a message that asks for an answer. */
export function MessageAnswer({ message, time, unread, answers, outcome, ...screen }: MessageAnswerProps) {
  const theme = useTheme();
  return (
    <Screen
      {...screen}
      empty={!message && !screen.loading}
      foot={
        <>
          {answers?.map(({ text, ...button }, index) => (
            <Button key={button.elementId} type={index === 0 ? 'primary' : 'border'} {...button}>
              {text}
            </Button>
          ))}
          {unread && <FailedRow of={unread} noDivider style={styles.unread} />}
          {!answers && outcome && (
            <View style={styles.outcome}>
              <View style={[StyleSheet.absoluteFill, styles.veil, { backgroundColor: theme.primary }]} />
              <Text color={theme.primary} align="center">
                {outcome}
              </Text>
            </View>
          )}
        </>
      }
    >
      {message?.title && <PageTitle note={time}>{message.title}</PageTitle>}
      <Text style={styles.content}>{message?.content}</Text>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: pageMargin, paddingBottom: 40, lineHeight: 24 },
  outcome: { width: 300, maxWidth: '100%', minHeight: 45, justifyContent: 'center', alignSelf: 'center' },
  unread: { borderRadius: cardRadius },
  veil: { borderRadius: 22.5, opacity: 0.12 },
});
