/*
 * Shows the widget's workplaces as a row of cards, each with the actions that can be done there,
 * and a button that opens the scanner for codes. The cards come from `widgetSpaces` in the store.
 * An action from a card ends in a success or a failure that raises a count in the slice, and the
 * changed counts lead to a new request for the row. A scanned code doesn't touch the row but opens
 * the detail screen with that code.
 */
import { useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { parseHour } from '../../../core/DateUtils';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { inZone } from '../../../core/zoneDates';
import type { WidgetProps } from '../../../navigation/widgets/widget';
import { Button } from '../../../ui/buttons/Button';
import { Card } from '../../../ui/cards/Card';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import type { BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { useWidgetRequest } from '../../shared/widgets/useWidgetRequest';
import { WidgetRow } from '../../shared/widgets/WidgetRow';
import { ScanQrModal } from '../components/ScanQrModal';
import { type SelectAction, SpaceActions } from '../components/SpaceActions';
import { SpaceIcon } from '../components/SpaceIcon';
import type { SpaceRecord } from '../SpacesUseApi';
import SpacesUseActions from '../spacesUseSlice';
import { useSpaceAction } from '../useSpaceAction';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { width: dimensions.size_248, margin: dimensions.margin_s / 2 },
    name: { ...fonts.medium, color: colors.general_1, marginTop: dimensions.margin_s },
    code: { ...fonts.regular, color: colors.general_2, flexGrow: 1, marginBottom: dimensions.margin_m },
    scan: { alignSelf: 'center', marginTop: dimensions.margin_m, marginHorizontal: dimensions.margin_m },
  });

/**
 * `space` may be an empty record, as the row passes `{}` for an item without `espacio`, so no
 * field can be relied on here.
 */
function CardContent({ space, selectAction }: { space: SpaceRecord; selectAction: SelectAction }) {
  const styles = useStyles(getStyles);
  const timeZone = useAppSelector(({ user }) => user.timeZone);
  // The icon gets the hour as its text only if this yields a start; otherwise the falsy value
  // itself is passed.
  const start = inZone(space.hora_inicio, timeZone);
  return (
    <>
      <SpaceIcon
        small
        statusId={space.id_estado}
        typeSpace={space.tipo_espacio}
        text={start && `${parseHour(start)} h`}
      />
      <Text style={styles.name} numberOfLines={1} accessibilityRole="header">
        {space.nombre_espacio}
      </Text>
      <Text style={styles.code}>{space.codigo_espacio}</Text>
      <SpaceActions space={space} selectAction={selectAction} />
    </>
  );
}

/** Where one works now and often. */
export function SpacesUse({ navigation }: WidgetProps) {
  const dispatch = useAppDispatch();
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Just `open` is needed from the sheet; until it is mounted the ref is null, and a press does
  // nothing.
  const scanner = useRef<Pick<BottomModalHandle, 'open'>>(null);
  // The counts are read along with the list because the request below depends on them.
  const { widgetSpaces, changeCount, failureCount } = useSlice(
    'spacesUse',
    'widgetSpaces',
    'changeCount',
    'failureCount',
  );
  // `newPage` is null before the first answer and again after a change. Null without an error
  // counts as loading; null with an error gives an empty row with the error text. While an action
  // runs, the cards are held back too, so no second action can be started from them.
  const { newPage: spaces, isServiceError } = widgetSpaces;
  // Either count changes the text, so a failed action also leads to new data: '2 0' becomes '2 1'.
  // The space keeps the counts apart; without it, 1 and 11 would read the same as 11 and 1.
  useWidgetRequest(() => dispatch(SpacesUseActions.spacesWidgetRequest()), `${changeCount} ${failureCount}`);
  // Needs no callback for success, since the raised count already has the row asked for again.
  const action = useSpaceAction();
  return (
    <>
      <WidgetRow
        items={(!action.isRunning && spaces) || []}
        isLoading={action.isRunning || !(spaces || isServiceError)}
        emptyText={t(isServiceError ? 'service_error_description' : 'spaces_empty')}
        drawsAll
        testID="SpacesUse"
        renderCard={(item) => (
          <Card containerStyle={styles.card} adjustToContainer>
            {item ? (
              <CardContent space={item.espacio ?? {}} selectAction={action.selectAction} />
            ) : (
              <BasicPlaceholder />
            )}
          </Card>
        )}
      />
      <Button
        icon={images.qrCode2}
        label={t('qr_title_button_widget')}
        onPress={() => scanner.current?.open()}
        style={styles.scan}
      />
      <ScanQrModal
        ref={scanner}
        onScanSpace={(id) => navigation.navigate(ScreenCodes.services.spacesUse.detail, { id })}
      />
    </>
  );
}
