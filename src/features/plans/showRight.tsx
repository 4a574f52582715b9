/*
 * Shows the description of a right in a popup, with a carousel to turn to the others. The index of
 * the page in front is the shared state: it sets the title and decides which pages hold their
 * content.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Carousel } from '../../core/ui/Carousel';
import { type Presented, present } from '../../core/ui/present';
import { useWindow } from '../../core/ui/window';
import { Button } from '../../service/components/Button';
import { Popup } from '../../service/components/Popup';
import { RichText } from '../../service/components/RichText';
import { useTexts } from '../../service/texts';
import { idOf } from './product';
import type { Right } from './records';

/** Opens the description of a right. Those of the others are beside it. */
export function showRight(right: Right, rights: readonly Right[], onDone?: () => void) {
  // Rights without a description get no page, so positions are counted in this shorter list. The
  // right has to be one of its very objects, since indexOf compares by identity and the popup
  // reads its title at that index.
  const described = rights.filter(({ descr }) => descr);
  present(({ onClose, ...popup }) => (
    <RightsPopup
      {...popup}
      rights={described}
      first={described.indexOf(right)}
      onClose={() => {
        // The popup is told to close before the caller goes on.
        onClose();
        onDone?.();
      }}
    />
  ));
}

function RightsPopup({
  rights,
  first,
  onClose,
  ...popup
}: Presented & {
  rights: readonly Right[];
  first: number;
}) {
  const t = useTexts();
  const { width, height } = useWindow();
  // Starts at the same index as the carousel, which then reports each change. With page 2 in
  // front, pages 1 to 3 hold their text.
  const [shown, setShown] = useState(first);
  const pageWidth = width - 80;
  return (
    <Popup {...popup} noClose title={rights[shown].rightsName} onClose={onClose}>
      <Carousel
        data={rights}
        width={pageWidth}
        first={first}
        onChange={setShown}
        renderItem={({ descr = '' }, index) => (
          <ScrollView style={{ height: height / 2 }}>
            {/* A web view is a heavy thing: only what can be turned to next has one. */}
            {Math.abs(index - shown) <= 1 && <RichText html={descr} width={pageWidth} />}
          </ScrollView>
        )}
      />
      <Button onPress={onClose} elementId={idOf('right.close')}>
        {t('button.ok')}
      </Button>
    </Popup>
  );
}
