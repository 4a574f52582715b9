import { StyleSheet } from 'react-native';
import { Button } from '../../../device/components/Button';
import { Toast } from '../../../device/components/Toast';
import { colorOf } from '../colors';
import { Spot } from '../page/Spot';
import { useAction } from '../page/useAction';
import { type NodeProps, useNode } from '../page/useNode';
import { textOf } from '../texts';

const changeable = ['backgroundColor', 'textColor', 'textSize'] as const;

export function ButtonBox(props: NodeProps) {
  const { settings, standing } = useNode(props, { changeable });
  const { busy, onPress } = useAction(props);
  const { id } = props.node;

  const press = () => {
    const toast = textOf(settings.toast, id);
    if (settings.toastEnable && toast) Toast.info(toast);
    onPress?.();
  };

  return (
    <Spot isControl place={props.place} standing={standing}>
      <Button
        onPress={press}
        disabled={standing !== 'free'}
        busy={busy}
        color={colorOf(settings.backgroundColor)}
        textStyle={{ color: colorOf(settings.textColor), fontSize: settings.textSize }}
        style={[styles.button, standing === 'grey' && styles.grey]}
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
