import { copyText } from '../../core/shell/clipboard';
import { Button } from '../../service/components/Button';
import { Toast } from '../../service/components/Toast';
import { useTexts } from '../../service/texts';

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
