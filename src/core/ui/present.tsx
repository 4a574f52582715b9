import { type ReactNode, useEffect, useState } from 'react';
import { currentPage, navigation } from '../shell/navigation';
import { portal } from './portal';

/** What a modal that is shown by a call is given to live by. */
export interface Presented {
  visible: boolean;
  onClose: () => void;
  onAnimationEnd: (visible: boolean) => void;
}

/**
 * Shows a modal from any code. It closes with the page that it was shown on. It is taken away, and `onGone` told, when its
 * closing animation has ended; until then the module's layers hold it by the key that this gives.
 */
export function present(draw: (modal: Presented) => ReactNode, onGone?: () => void) {
  const page = currentPage();
  const key = portal.add(
    <Presentation
      page={page}
      draw={draw}
      onGone={() => {
        portal.remove(key);
        onGone?.();
      }}
    />,
  );
  return key;
}

interface PresentationProps {
  page?: string;
  draw: (modal: Presented) => ReactNode;
  onGone: () => void;
}

function Presentation({ page, draw, onGone }: PresentationProps) {
  const [visible, setVisible] = useState(true);
  useEffect(() => {
    if (!page) return;
    return navigation.addListener('state', () => {
      const isThere = navigation.getRootState()?.routes.some(({ key }) => key === page);
      if (!isThere) setVisible(false);
    });
  }, [page]);
  return draw({
    visible,
    onClose: () => setVisible(false),
    onAnimationEnd: (shown) => {
      if (!shown) onGone();
    },
  });
}
