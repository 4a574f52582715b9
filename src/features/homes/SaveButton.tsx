import { StyleSheet } from 'react-native';
import { FitText } from '../../core/ui/FitText';
import { Touchable, type TouchableProps } from '../../core/ui/Touchable';
import { useTheme } from '../../core/ui/theme';
import { useTexts } from './texts';

/** Stands in the header of a page whose changes count once they are saved. */
export function SaveButton(props: Pick<TouchableProps, 'onPress' | 'disabled' | 'elementId'>) {
  const t = useTexts();
  const { primary } = useTheme();
  return (
    <Touchable {...props} hitSlop={10} style={[styles.button, props.disabled && styles.disabled]}>
      <FitText size={16} color={primary}>
        {t('component:save')}
      </FitText>
    </Touchable>
  );
}

const styles = StyleSheet.create({ button: { marginEnd: 4 }, disabled: { opacity: 0.44 } });
