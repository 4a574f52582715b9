/*
 * Two flags from the route decide what the page holds. With both, tabs switch between the sides,
 * and only the chosen side is mounted, so coming back to one mounts it anew. With one flag or
 * neither there are no tabs, and the side picked at the start stays.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Tabs } from '../../../core/ui/Tabs';
import { pageMargin } from '../../../core/ui/window';
import { Screen } from '../../../service/components/Screen';
import { useTexts } from '../../../service/texts';
import { useStay } from '../../../service/useStay';
import { useCamera } from '../../plans/useCamera';
import { useParams } from '../routes';
import { HealthSide } from './HealthSide';
import { RecordingsSide } from './RecordingsSide';

/** What the last seven days brought: recordings and what the AI found in them, and how healthy the camera was. */
export function DataOverview() {
  const t = useTexts();
  const camera = useCamera();
  const { humanAlarmStrategy, inspectionStrategy } = useParams<'QuvoProtectDataDetail'>();
  // Only the first render reads the flag. Recordings come first where the route allows them;
  // health is also what remains when both flags are missing, and then it shows the storage figures
  // without inspections.
  const [side, setSide] = useState<Side>(humanAlarmStrategy ? 'recordings' : 'health');
  const title = t('page.title.common');
  const hasBoth = humanAlarmStrategy && inspectionStrategy;
  useStay('vDataRecentEvents');
  return (
    <Screen title={hasBoth ? undefined : title} header={{ title }}>
      {hasBoth && (
        <Tabs
          tabs={{ recordings: t('service.tabs.security'), health: t('service.tabs.healthy') }}
          chosen={side}
          onChoose={setSide}
          elementId={tabIds[side]}
        />
      )}
      <View style={[styles.side, hasBoth && styles.below]}>
        {side === 'recordings' ? (
          <RecordingsSide camera={camera} />
        ) : (
          <HealthSide
            camera={camera}
            showsStorage={!humanAlarmStrategy}
            showsInspections={inspectionStrategy}
          />
        )}
      </View>
    </Screen>
  );
}

/**
 * The names double as the keys of the tabs and of tabIds, so a new side needs an entry in both.
 */
type Side = 'recordings' | 'health';

/** By the side that a press leaves. */
const tabIds: Record<Side, string> = {
  recordings: 'QuvoProtectHealth_tabToHealth_6f3966',
  health: 'QuvoProtectHealth_tabToStorage_1dc15e',
};

const styles = StyleSheet.create({
  side: { flexGrow: 1 },
  below: { paddingTop: pageMargin },
});
