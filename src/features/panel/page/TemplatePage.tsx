import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { cloudText } from '../../../core/shell/texts';
import { Icon } from '../../../core/ui/Icon';
import { Touchable } from '../../../core/ui/Touchable';
import { headerHeight, useWindow } from '../../../core/ui/window';
import { Screen } from '../../../device/components/Screen';
import { colorOf } from '../colors';
import { panelStore } from '../panel';
import { useNavigation, useParams } from '../routes';
import type { PageTemplate } from '../template';
import { useTexts } from '../texts';
import { drawNodes } from './drawNode';
import { heightOf, useScale } from './geometry';
import { Overlays } from './Overlays';

/** A page that the product's template describes. */
export function TemplatePage() {
  const t = useTexts();
  const name = panelStore.useStore(({ panel }) => panel.device.name);
  const template = panelStore.useStore(({ panel }) => panel.template);
  const { push } = useNavigation();
  const window = useWindow();
  const scale = useScale();
  const page = pageOf(template, useParams<'TemplatePage'>());
  const settings = settingsIn(template);
  const nodes = page?.main?.children;
  const content = useMemo(() => drawNodes(nodes, scale), [nodes, scale]);
  const { backgroundColor, headBackgroundColor, titleEditEnable } = page?.style ?? {};

  return (
    <Screen
      empty={!page}
      color={colorOf(backgroundColor, 'white')}
      header={{
        title: page && titleEditEnable ? cloudText(`editTitle_${page.pageId}`, name) : name,
        background: colorOf(headBackgroundColor, 'white'),
        right: page?.type === 'mainpage' && settings && (
          <Touchable
            onPress={() => push('TemplatePage', { pageId: settings.pageId })}
            label={t('panel:settings')}
            style={styles.gear}
          >
            <Icon name="settings" size={22} />
          </Touchable>
        ),
      }}
      over={<Overlays overlays={template.overlay} />}
    >
      <View style={{ height: Math.max(window.height - window.top - headerHeight, heightOf(nodes, scale)) }}>
        {content}
      </View>
    </Screen>
  );
}

const settingsIn = ({ pages = [] }: PageTemplate) => pages.find(({ type }) => type === 'settingpage');

function pageOf(
  template: PageTemplate,
  { pageId, isSettings }: { pageId?: string; isSettings?: boolean } = {},
) {
  const { pages = [] } = template;
  const named =
    pageId === undefined ? isSettings && settingsIn(template) : pages.find((page) => page.pageId === pageId);
  return named || pages[0];
}

const styles = StyleSheet.create({
  gear: { width: 44, height: headerHeight, alignItems: 'center', justifyContent: 'center' },
});
