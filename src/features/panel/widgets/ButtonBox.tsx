import { StyleSheet } from 'react-native';
import { useTask } from '../../../core/screen/useTask';
import { Button } from '../../../device/components/Button';
import { Toast } from '../../../device/components/Toast';
import { tellFailure } from '../../../device/failures';
import { colorOf } from '../colors';
import { Spot } from '../page/Spot';
import { type NodeProps, useNode } from '../page/useNode';
import { textOf } from '../texts';

const changeable = ['backgroundColor', 'textColor', 'textSize'] as const;

export function ButtonBox(props: NodeProps) {
  const { look, standing, ask } = useNode(props, changeable);
  const { id } = props.node;
  const { busy, run } = useTask();

  const press = () => {
    const toast = textOf(look.toast, id);
    if (look.toastEnable && toast) Toast.info(toast);
    if (look.action) run(() => ask(look.action), tellFailure);
  };

  return (
    <Spot place={props.place} standing={standing}>
      <Button
        onPress={press}
        disabled={standing !== 'free'}
        busy={busy}
        color={colorOf(look.backgroundColor)}
        textStyle={{ color: colorOf(look.textColor), fontSize: look.textSize }}
        style={[styles.button, standing === 'grey' && styles.grey]}
      >
        {textOf(look.content, id)}
      </Button>
    </Spot>
  );
}

const styles = StyleSheet.create({
  button: { flex: 1, minHeight: 0 },
  // Its place is grey already.
  grey: { opacity: 1 },
});
