/*
 * Turns a chapter of a budget into the texts and numbers of a `FiguresCard`.
 */
import { currencyFormat } from '../../../../core/i18n/currencyFormat';
import { t } from '../../../../core/i18n/Translator';
import { isKnown, shareOf } from '../amounts';
import type { BudgetChapter } from '../BudgetsApi';
import { FiguresCard } from './FiguresCard';

/** A chapter of a budget, and what is left of it. */
export function BudgetExecutionCard({ data }: { data: BudgetChapter }) {
  // The percentage tells what is spent and the ring what is left, so 30 becomes (100 - 30) / 100 =
  // 0.7. Only when it isn't known does the share come from the amounts: 50 left of 200 is 0.25.
  const { nombre_capitulo, credito_total, porcentaje_ejecucion: spent, saldo_disponible, credito_gastado } = data;
  return (
    <FiguresCard
      title={nombre_capitulo}
      credit={isKnown(credito_total) && `${t('total_credit')} ${currencyFormat(credito_total)}`}
      available={saldo_disponible}
      share={isKnown(spent) ? (100 - Number(spent)) / 100 : shareOf(saldo_disponible, credito_total)}
      spent={isKnown(credito_gastado) && t('obligations', { quantity: currencyFormat(credito_gastado) })}
      testID="BudgetExecutionCard"
    />
  );
}
