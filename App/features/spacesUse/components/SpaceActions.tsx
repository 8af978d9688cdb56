/*
 * Draws a wrapping row with one button per action code in the workplace's `acciones`. It runs
 * nothing itself: a press hands the code and the whole workplace back through `selectAction`, and
 * the labels come from the table in spaceTables.
 */
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import type { SpaceRecord } from '../SpacesUseApi';
import { getSpaceButtons } from '../spaceTables';

export type SelectAction = (space: SpaceRecord, action: string) => void;

interface SpaceActionsProps {
  space: SpaceRecord;
  selectAction: SelectAction;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      columnGap: dimensions.margin_m,
      rowGap: dimensions.margin_s,
    },
    single: { justifyContent: 'center' },
  });

/** A button for each thing that the person may do with the workplace now. */
export function SpaceActions({ space, selectAction }: SpaceActionsProps) {
  const styles = useStyles(getStyles);
  const { acciones } = space;
  // Covers a missing list as well as an empty one. A lone button gets the `single` style, because
  // space-between would leave it at the start of the row.
  if (!acciones?.length) return null;
  return (
    <View style={[styles.row, acciones.length === 1 && styles.single]}>
      {acciones.map((action) => (
        <Button key={action} label={getSpaceButtons(action)?.title} onPress={() => selectAction(space, action)} />
      ))}
    </View>
  );
}
