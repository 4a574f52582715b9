import { type ActionChoices, ActionSheet as Choices } from '../../core/ui/ActionSheet';
import { present } from '../../core/ui/present';
import { colors } from '../../service/colors';
import { t } from '../../service/texts';

export const ActionSheet = {
  /** Offers a choice; choosing closes the sheet. A single one is a warning. */
  show<T extends string | number>({ options, ...rest }: ActionChoices<T>) {
    const [only, ...others] = options;
    const offered = only && others.length === 0 ? [{ color: colors.error, ...only }] : options;
    present((sheet) => (
      <Choices {...rest} {...sheet} options={offered} flush cancelText={t('button.cancel')} />
    ));
  },
};
