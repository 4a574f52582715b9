import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { ModalTitle, useModalFocus } from './modalFocus';
import { glide } from './motion';
import { Portal } from './portal';
import { useTheme } from './theme';
import { useWindow } from './window';

export interface ModalProps {
  visible: boolean;
  /** Asked for by the back key, and by a tap beside the modal where `maskCloses`. */
  onClose: () => void;
  maskCloses?: boolean;
  /** Slides up from the bottom of the screen; otherwise the modal is a card in its middle. */
  sheet?: boolean;
  /** Follows each opening and closing. */
  onAnimationEnd?: (visible: boolean) => void;
  /** What a screen reader calls the modal. */
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Lies over every screen and takes all presses until it is closed; it stays drawn while it leaves. */
export function Modal({ visible, ...modal }: ModalProps) {
  const [shown, setShown] = useState({ visible, openings: 0, isGone: !visible });
  // What is opened again begins anew, also where it has not quite left yet.
  if (shown.visible !== visible)
    setShown({ visible, openings: shown.openings + Number(visible), isGone: false });
  if (shown.isGone) return null;
  return (
    <Portal label={modal.label} onBack={visible ? modal.onClose : undefined}>
      <ModalView
        key={shown.openings}
        visible={visible}
        {...modal}
        onGone={() => setShown((last) => ({ ...last, isGone: !last.visible }))}
      />
    </Portal>
  );
}

function ModalView({
  visible,
  onClose,
  maskCloses = false,
  sheet = false,
  onAnimationEnd,
  onGone,
  style,
  children,
}: ModalProps & { onGone: () => void }) {
  const theme = useTheme();
  const window = useWindow();
  const [height, setHeight] = useState(window.height);
  const [shown] = useState(() => new Animated.Value(0));
  const focus = useModalFocus();
  const ends = useRef({ onAnimationEnd, onGone, focus });
  ends.current = { onAnimationEnd, onGone, focus };

  useEffect(() => {
    const animation = glide(shown, visible ? 1 : 0);
    animation.start(({ finished }) => {
      if (!finished) return;
      ends.current.focus.follow(visible);
      if (!visible) ends.current.onGone();
      ends.current.onAnimationEnd?.(visible);
    });
    return () => animation.stop();
  }, [shown, visible]);

  const move = sheet
    ? { translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) }
    : { scale: shown.interpolate({ inputRange: [0, 1], outputRange: [0.94, 1] }) };

  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: theme.mask, opacity: shown }]} />
      <Pressable
        accessible={false}
        tabIndex={-1}
        style={StyleSheet.absoluteFill}
        onPress={() => maskCloses && visible && onClose()}
      />
      <KeyboardAvoidingView
        behavior="padding"
        pointerEvents="box-none"
        // What is left between the phone's bars and its keyboard is all that a long card may take.
        style={[
          styles.frame,
          { marginTop: window.top + 12 },
          sheet ? styles.bottom : [styles.middle, { marginBottom: window.bottom + 12 }],
        ]}
      >
        <Animated.View
          ref={focus.card}
          // A second tap on a button must not count while the answer to the first closes the modal.
          pointerEvents={visible ? undefined : 'none'}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height + window.bottom + 40)}
          style={[
            styles.card,
            { backgroundColor: theme.surface },
            style,
            { transform: [move] },
            !sheet && { opacity: shown },
          ]}
        >
          <ModalTitle value={focus.title}>{children}</ModalTitle>
        </Animated.View>
      </KeyboardAvoidingView>
    </>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  middle: { justifyContent: 'center', alignItems: 'center' },
  bottom: { justifyContent: 'flex-end' },
  card: { flexShrink: 1, borderRadius: 15, overflow: 'hidden' },
});
