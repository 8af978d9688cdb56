/*
 * Shows the cost centres' balances as a row of tiles. `useWidgetRequest` is given the dispatch of
 * the widget's own request, the answer lands in `widgetBalance`, and `WidgetFigures` draws each
 * centre through `Center` or tells why there are none.
 */
import { View } from 'react-native';
import { t } from '../../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../../core/store/hooks';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useWidgetRequest } from '../../../shared/widgets/useWidgetRequest';
import type { CenterBalance } from '../BudgetsApi';
import { AvailableBalanceActions } from '../budgetsSlices';
import { CenterCodes } from '../components/CenterCodes';
import { WidgetFigure } from '../components/WidgetFigure';
import { WidgetFigures } from '../components/WidgetFigures';

/**
 * Declared outside the widget so that its identity stays the same between renders; a component
 * created inside would be mounted anew each time.
 */
const Center = ({ data }: { data: CenterBalance }) => (
  <WidgetFigure
    codes={<CenterCodes data={data} />}
    name={data.nombre_centro_gasto}
    available={data.saldo_disponible}
    credit={data.credito_total}
  />
);

/** What the cost centres may still spend in the first exercise. */
export function AvailableBalance() {
  const dispatch = useAppDispatch();
  const { dimensions } = useTheme().theme;
  // Kept apart from the `spendingCenters` of the full screen, whose search and exercise therefore
  // don't alter the widget.
  const { widgetBalance } = useSlice('availableBalance', 'widgetBalance');
  useWidgetRequest(() => dispatch(AvailableBalanceActions.availableBalanceWidgetRequest()));
  return (
    <View testID="AvailableBalance">
      <WidgetFigures
        label={t('available_balance_available_short')}
        list={widgetBalance}
        data={widgetBalance.newPage}
        renderItem={Center}
        minHeight={dimensions.size_160}
      />
    </View>
  );
}
