/*
 * Shows a camera's past inspections in one card per day and opens the list at the day named in the
 * route. The history is loaded first; daysOf groups its reports into days that each carry a height
 * and a top, so the list can place a day without measuring it. Only the title above the days is
 * measured, and its height shifts every offset. The key for the pictures is read from the loaded
 * history and handed down to the rows.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { useLoad } from '../../../core/screen/useLoad';
import { Card } from '../../../core/ui/Card';
import { EmptyView } from '../../../core/ui/EmptyView';
import { Icon } from '../../../core/ui/Icon';
import { List } from '../../../core/ui/List';
import { PageTitle } from '../../../core/ui/PageTitle';
import { Text } from '../../../core/ui/Text';
import { colors } from '../../../service/colors';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { useStay } from '../../../service/useStay';
import { useCamera } from '../../plans/useCamera';
import { useParams } from '../routes';
import { inspectionApi } from './inspectionApi';
import { ReportRow } from './ReportRow';
import { daysOf, headingHeight, type ReportDay } from './reportDays';

/** Every inspection that the cloud remembers of a camera. */
export function ReportList() {
  const t = useTexts();
  const camera = useCamera();
  const { date = '' } = useParams<'QuvoReportList'>();
  const history = useLoad(() => inspectionApi.getHistory(camera));
  const { answer } = history;
  // Until the history has arrived the optional call yields undefined, so rows must cope with
  // having no key at first.
  const { answer: cloudKey } = useLoad(async () => answer?.readKey(), { about: answer, once: true });
  const days = useMemo(() => daysOf(answer?.reports ?? []), [answer]);
  const list = useRef<FlatList<ReportDay>>(null);
  // Zero stands for a title that has not been laid out yet.
  const [titleHeight, setTitleHeight] = useState(0);
  useStay('vDeviceHealthReportList');

  // Compares only the first ten characters, so a time of day after the date does not matter. The
  // result is -1 where no day matches.
  const index = days.findIndex(({ day }) => day === date.slice(0, 10));
  // Waits for the title's height, because getItemLayout adds it to every offset: with a title of
  // 90 and a top of 400, the day starts at 490. Index 0 needs no scrolling, and -1 must not reach
  // scrollToIndex.
  useEffect(() => {
    if (titleHeight && index > 0) list.current?.scrollToIndex({ index, animated: false });
  }, [titleHeight, index]);

  // Each day is drawn in a box of exactly the height that getItemLayout reports, so content that
  // grows must be reflected in reportDays too.
  return (
    <Screen noScroll title={t('inspection.list.report.title')} shows={history}>
      <List
        ref={list}
        data={days}
        keyExtractor={({ day }) => day}
        getItemLayout={(_, index) => ({
          index,
          length: days[index].height,
          offset: titleHeight + days[index].top,
        })}
        ListHeaderComponent={
          <View onLayout={({ nativeEvent }) => setTitleHeight(nativeEvent.layout.height)}>
            <PageTitle note={t('inspection.list.report.notice')}>
              {t('inspection.list.report.title')}
            </PageTitle>
          </View>
        }
        instead={<EmptyView title={t('inspection.home.no.report')} />}
        renderItem={({ day, reports, height }) => (
          <View style={{ height }}>
            <Card>
              <View style={styles.heading}>
                <Icon name="calendar" size={18} color={colors.tip} />
                <Text size={15} bold role="heading">
                  {day}
                </Text>
              </View>
              {reports.map((report) => (
                <ReportRow key={report.id} report={report} camera={camera} cloudKey={cloudKey} />
              ))}
            </Card>
          </View>
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: {
    height: headingHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
});
