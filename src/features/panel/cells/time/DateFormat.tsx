/*
 * Lets the user pick one of three date patterns on a wheel and shows the pick on its row. The pick
 * lives in the state of the component alone, so a newly mounted page starts again with MM-dd-yyyy.
 */
import { useState } from 'react';
import { Card } from '../../../../core/ui/Card';
import { FitText } from '../../../../core/ui/FitText';
import { ListItem } from '../../../../device/components/ListItem';
import { Screen } from '../../../../device/components/Screen';
import { WheelSheet } from '../../../../device/components/WheelSheet';
import { useTexts } from '../../texts';

const formats = ['yyyy-MM-dd', 'MM-dd-yyyy', 'dd-MM-yyyy'].map((format) => ({
  value: format,
  label: format,
}));

/** How dates are written on recordings, for as long as the page is open. */
export function DateFormat() {
  const t = useTexts();
  const [format, setFormat] = useState('MM-dd-yyyy');
  const title = t('time:dateFormat');
  const choose = () =>
    WheelSheet.show({
      title,
      columns: [{ choices: formats, label: title }],
      values: [format],
      // The sheet has one column, so the first entry of the confirmed values is the whole answer.
      onConfirm: ([chosen]) => setFormat(chosen),
    });
  return (
    <Screen title={title} note={t('time:dateFormatTip')}>
      <Card>
        <ListItem onPress={choose} extra={format}>
          <FitText size={16}>{title}</FitText>
        </ListItem>
      </Card>
    </Screen>
  );
}
