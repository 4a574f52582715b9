import { copyText } from '../../core/phone/clipboard';
import { useTexts } from '../texts';
import { Button } from './Button';
import { Toast } from './Toast';

export function CopyButton({ text, elementId }: { text: string; elementId: string }) {
  const t = useTexts();
  function copy() {
    try {
      copyText(text);
      Toast.info(t('myService.order.copySuccess'));
    } catch {
      Toast.info(t('myService.order.copyFail'));
    }
  }
  return (
    <Button type="ghost" size="tiny" hitSlop={12} onPress={copy} elementId={elementId}>
      {t('myService.order.copy')}
    </Button>
  );
}
