import { StyleSheet } from 'react-native';
import { useTask } from '../../../core/screen/useTask';
import { toast } from '../../../core/ui/toast';
import { Button } from '../../../device/components/Button';
import { tellFailure } from '../../../device/failures';
import { actionOf } from '../actions';
import { colorOf } from '../colors';
import { whenFree } from '../locks';
import { Spot } from '../page/Spot';
import { type NodeProps, useNode } from '../page/useNode';
import { textOf } from '../texts';

const changeable = ['backgroundColor', 'textColor', 'textSize'] as const;

export function ButtonBox(props: NodeProps) {
  const { settings, spot } = useNode(props, { changeable });
  const { busy, run } = useTask();
  const { id } = props.node;

  const press = whenFree(props.node, () => {
    const words = textOf(settings.toast, id);
    if (settings.toastEnable && words) toast.info(words);
    return actionOf(props)?.();
  });

  return (
    <Spot {...spot} isControl>
      <Button
        onPress={() => run(press, tellFailure)}
        disabled={spot.standing !== 'free'}
        busy={busy}
        color={colorOf(settings.backgroundColor)}
        textStyle={{ color: colorOf(settings.textColor), fontSize: settings.textSize }}
        style={[styles.button, spot.standing === 'grey' && styles.grey]}
      >
        {textOf(settings.content, id)}
      </Button>
    </Spot>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, minHeight: 0 },
  // Its place is grey already.
  grey: { opacity: 1 },
});
