import { type ReactNode, useState } from 'react';
import { portal } from './portal';

/** What a modal that is shown by a call is given to live by. */
export interface Presented {
  visible: boolean;
  onClose: () => void;
  onAnimationEnd: (visible: boolean) => void;
}

/**
 * Shows a modal from any code. It is taken away, and `onGone` told, when its closing animation has ended; until then
 * the module's layers hold it by the key that this gives.
 */
export function present(draw: (modal: Presented) => ReactNode, onGone?: () => void) {
  const key = portal.add(
    <Presentation
      draw={draw}
      onGone={() => {
        portal.remove(key);
        onGone?.();
      }}
    />,
  );
  return key;
}

function Presentation({ draw, onGone }: { draw: (modal: Presented) => ReactNode; onGone: () => void }) {
  const [visible, setVisible] = useState(true);
  return draw({
    visible,
    onClose: () => setVisible(false),
    onAnimationEnd: (shown) => {
      if (!shown) onGone();
    },
  });
}
