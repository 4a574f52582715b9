import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Carousel } from '../../core/ui/Carousel';
import { useWindow } from '../../core/ui/window';
import { Button } from '../../service/components/Button';
import { Popup } from '../../service/components/Popup';
import { RichText } from '../../service/components/RichText';
import { useTexts } from '../../service/texts';
import { idOf } from './product';
import type { Right } from './records';

/** The descriptions of rights beside each other, one in sight. */
export function RightsPopup({
  rights,
  type,
  visible,
  onClose,
}: {
  rights: readonly Right[];
  /** The one to begin with. */
  type: string;
  visible: boolean;
  onClose: () => void;
}) {
  const t = useTexts();
  const { width, height } = useWindow();
  const first = Math.max(
    rights.findIndex(({ rightsType }) => rightsType === type),
    0,
  );
  const [shown, setShown] = useState(first);
  const pageWidth = width - 80;
  return (
    <Popup visible={visible} noClose title={rights[shown]?.rightsName} onClose={onClose}>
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
