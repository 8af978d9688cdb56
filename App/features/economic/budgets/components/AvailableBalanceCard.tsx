/*
 * Turns the balance of a cost centre into the texts and numbers of a `FiguresCard`, with the codes
 * of the centre above its name.
 */
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import { t } from '../../../../core/i18n/Translator';
import { isKnown, shareOf } from '../amounts';
import type { CenterBalance } from '../BudgetsApi';
import { CenterCodes } from './CenterCodes';
import { FiguresCard } from './FiguresCard';

/** What a cost centre may still spend in an exercise. */
export function AvailableBalanceCard({ data }: { data: CenterBalance }) {
  // An unknown credit or expense gives false instead of a text, and the card leaves that line out.
  // The share is what is left of the total: 25 of 100 fills 0.25 of the ring, and without a total
  // it is 0.
  const { nombre_centro_gasto, credito_total, credito_gastado, saldo_disponible } = data;
  return (
    <FiguresCard
      codes={<CenterCodes data={data} />}
      title={nombre_centro_gasto}
      credit={isKnown(credito_total) && t('available_balance_total_of', { credit: currencyFormat(credito_total) })}
      available={saldo_disponible}
      share={shareOf(saldo_disponible, credito_total)}
      spent={
        isKnown(credito_gastado) &&
        t('available_balance_spent_by_user', { credit_spent: currencyFormat(credito_gastado) })
      }
      testID="AvailableBalanceCard"
    />
  );
}
