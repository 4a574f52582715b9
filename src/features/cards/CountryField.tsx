/*
 * Shows the chosen country in a box styled like the card fields and, once that is pressed, a popup
 * with a radio list to choose from. The choice belongs to the caller: a pressed row hands its ISO
 * code to `onChoose`, and the box and the check mark follow when the new code comes back as
 * `chosen`. Here only the state of the popup is kept.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chevron } from '../../core/ui/Chevron';
import { Icon } from '../../core/ui/Icon';
import { List } from '../../core/ui/List';
import { Text } from '../../core/ui/Text';
import { Touchable } from '../../core/ui/Touchable';
import { useWindow } from '../../core/ui/window';
import { colors } from '../../service/colors';
import { Popup } from '../../service/components/Popup';
import { useTexts } from '../../service/texts';
import type { Country } from '../payment/cardCalls';
import { fieldStyles } from './CardField';

/** A country, and the list to choose another one from. */
export function CountryField({
  label,
  countries,
  chosen,
  onChoose,
  elementId,
}: {
  label: string;
  countries: readonly Country[];
  /**
   * Compared with `isoCode` letter by letter, so the caller must hand it over in the same case as
   * the list has it.
   */
  chosen: string;
  onChoose: (isoCode: string) => void;
  elementId: string;
}) {
  const t = useTexts();
  const { height } = useWindow();
  const [open, setOpen] = useState(false);
  // It is -1 when the list doesn't have the code. The name is then empty, and the list starts at
  // its top.
  const place = countries.findIndex(({ isoCode }) => isoCode === chosen);
  const name = countries[place]?.name ?? '';
  return (
    <View style={fieldStyles.field}>
      <Text aria-hidden size={14} color={colors.tip}>
        {label}
      </Text>
      <Touchable
        onPress={() => setOpen(true)}
        elementId={elementId}
        label={t('common_named_value', { name: label, value: name })}
        style={fieldStyles.box}
      >
        <Text size={15} style={styles.name}>
          {name}
        </Text>
        <Chevron />
      </Touchable>
      <Popup
        visible={open}
        onClose={() => setOpen(false)}
        title={label}
        closeId="QuvoProtect_selectCountryClose_f9f5d1"
        style={{ height: height * 0.8 }}
      >
        <List
          data={countries}
          getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
          initialScrollIndex={Math.max(place - rowsAbove, 0)}
          renderItem={({ isoCode, name }) => (
            <Touchable
              onPress={() => onChoose(isoCode)}
              elementId="QuvoProtect_selectCountry_77d2be"
              role="radio"
              aria-checked={isoCode === chosen}
              style={styles.row}
            >
              <Text size={17} numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              {isoCode === chosen && <Icon name="check" size={22} color={colors.theme} />}
            </Touchable>
          )}
        />
      </Popup>
    </View>
  );
}

/**
 * Used both for the style of a row and for the offsets told to the list, which must agree or the
 * list opens at the wrong place. With the country at index 12 the list starts at row 7, 350 down.
 */
const rowHeight = 50;

/** The chosen country is seen among its neighbours. */
const rowsAbove = 5;

const styles = StyleSheet.create({
  name: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: rowHeight,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.border,
  },
});
