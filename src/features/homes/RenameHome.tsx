import { StyleSheet } from 'react-native';
import { carryOut } from '../../core/screen/carryOut';
import { useUnsaved } from '../../core/screen/useUnsaved';
import { PageTitle } from '../../core/ui/PageTitle';
import { useTheme } from '../../core/ui/theme';
import { pageMargin } from '../../core/ui/window';
import { askToLeave } from '../../device/askToLeave';
import { Button } from '../../device/components/Button';
import { NameInput } from '../../device/components/NameInput';
import { Screen } from '../../device/components/Screen';
import { useName } from '../../device/components/useName';
import { tell } from '../../device/failures';
import { homesApi } from './homesApi';
import { useHomeSave } from './loadAndSave';
import { useParams } from './routes';
import { tellAll } from './tellAll';
import { useTexts } from './texts';

export function RenameHome() {
  const t = useTexts();
  const theme = useTheme();
  const { home } = useParams<'FamilyNameEdit'>();
  const { familyId } = home;
  const { name, isChanged, isRight, field } = useName('place', home.name);
  const { busy, save } = useHomeSave();
  useUnsaved(isChanged, askToLeave);

  const rename = () =>
    isRight() &&
    save(() =>
      carryOut(
        () => homesApi.renameHome(familyId, name),
        async () => (await homesApi.getHome(familyId)).name === name,
        () => {
          tellAll.homeRenamed({ ...home, name });
          tell(t('common:saveSuccess'));
        },
      ),
    );

  return (
    <Screen>
      <PageTitle>{t('familyManagement:home_details_home_name')}</PageTitle>
      <NameInput
        {...field}
        placeholder={t('familyManagement:mobile_common_plz_input')}
        onSubmitEditing={name ? rename : undefined}
        color={theme.surface}
        style={styles.field}
      />
      <Button
        onPress={rename}
        busy={busy}
        disabled={!name}
        elementId="familyManagement_familyNameSave_100017"
        style={styles.save}
      >
        {t('component:save')}
      </Button>
    </Screen>
  );
}

const styles = StyleSheet.create({
  field: { marginHorizontal: pageMargin },
  save: { margin: pageMargin, marginTop: 24 },
});
