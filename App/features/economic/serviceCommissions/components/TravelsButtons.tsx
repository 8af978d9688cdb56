/*
 * Offers the edit and delete buttons for a trip side by side, each shown only when its flag allows
 * it. Editing goes straight to the editor through `NavigateButton`, which carries the commission
 * along as screen data, whereas deleting is left to the parent's callback. With both flags false
 * an empty row remains.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { DeleteButton } from '../../../../ui/buttons/DeleteButton';
import { NavigateButton } from '../../../../ui/buttons/NavigateButton';
import type { CommissionToEdit } from '../editor/itinerary';

interface TravelsButtonsProps {
  showEdit: boolean;
  showDelete: boolean;
  /** What the editor is opened with. */
  data: { commission: CommissionToEdit; changeCount: number };
  /**
   * Called on the press itself; nothing here asks for confirmation, so that is up to the parent.
   */
  onPressDelete: () => void;
}

/**
 * `first` draws the divider between the two buttons. It is applied to the edit button only when
 * the delete button follows, so a lone edit button has no stray border at its right.
 */
const getStyles = ({ colors, dimensions }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', gap: dimensions.margin_s },
    button: { justifyContent: 'center', padding: dimensions.margin_s, borderRadius: 0 },
    first: { borderRightWidth: dimensions.border_s, borderRightColor: colors.general_3 },
  });

export function TravelsButtons({ showEdit, showDelete, data, onPressDelete }: TravelsButtonsProps) {
  const navigation = useNavigation();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.row} testID="TravelsButtons">
      {showEdit && (
        <NavigateButton
          icon="editTravel"
          navigation={navigation}
          data={data}
          image={images.edit}
          label={t('tutored_students_edit')}
          normalIcon
          normalText
          activeFlex
          style={[styles.button, showDelete && styles.first]}
        />
      )}
      {showDelete && (
        <DeleteButton
          label={t('service_commissions_delete_commission')}
          onPress={onPressDelete}
          activeFlex
          style={styles.button}
        />
      )}
    </View>
  );
}
