import { cloudText } from '../../../core/language/texts';
import { appStore } from '../../../core/shell/deviceApp';
import { HeaderIcon } from '../../../core/ui/HeaderIcon';
import { headerHeight, useWindow } from '../../../core/ui/window';
import { colorOf } from '../colors';
import { panelStore } from '../panel';
import { useNavigation, useParams } from '../routes';
import { meaningOf, pageOf, settingsIn } from '../template';
import { useTexts } from '../texts';
import { Canvas } from './Canvas';
import { DevicePage } from './DevicePage';
import { Overlays } from './Overlays';

/** A page that the product's template describes. */
export function TemplatePage() {
  const t = useTexts();
  const name = panelStore.useStore(({ panel }) => panel.device.name);
  const template = panelStore.useStore(({ panel }) => panel.template);
  const spoken = appStore.useStore(({ app }) => app.language);
  const { push } = useNavigation();
  const window = useWindow();
  const page = pageOf(template, useParams<'TemplatePage'>());
  const settings = settingsIn(template);
  const { backgroundColor, headBackgroundColor, titleEditEnable } = page?.style ?? {};

  return (
    <DevicePage
      empty={!page}
      neverHeld
      color={colorOf(backgroundColor, 'white')}
      header={{
        title: page && meaningOf(titleEditEnable) ? cloudText(`editTitle_${page.pageId}`, name) : name,
        background: colorOf(headBackgroundColor, 'white'),
        right: page?.type === 'mainpage' && settings && (
          <HeaderIcon
            icon="settings"
            size={22}
            label={t('panel:settings')}
            onPress={() => push('TemplatePage', { pageId: settings.pageId })}
          />
        ),
      }}
      over={<Overlays overlays={template.overlay} />}
    >
      <Canvas
        key={spoken}
        nodes={page?.main?.children}
        minHeight={window.height - window.top - headerHeight}
      />
    </DevicePage>
  );
}
