import { FiguresCard, type FiguresCardProps } from '../plans/camera/FiguresCard';
import { useTexts } from './texts';

/** How many snapshots the last seven days brought, and on how many of them the AI has found something. */
export function WeekFigures({
  week,
  ...card
}: {
  week?: { eventCount?: number; aiRecordCount?: number };
} & Pick<FiguresCardProps, 'onPress' | 'elementId'>) {
  const t = useTexts();
  return (
    <FiguresCard
      {...card}
      figures={[
        { icon: 'picture', label: t('glintra_management_event_cloud_picture'), value: week?.eventCount },
        {
          icon: 'tag',
          label: t('glintra_management_tagged_event_cloud_picture'),
          value: week?.aiRecordCount,
        },
      ]}
    />
  );
}
