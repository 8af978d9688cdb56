/*
 * Answers four budget routes and a list of exercises from two fixed tables, working out every
 * amount at the moment of the call. For those four routes, ofExercise checks the roles first, then
 * turns the bracketed exercise id into a number of years ago that drives the rest. From there,
 * centersOf lists the cost centres of that exercise, while findBudget adds up one or all of them
 * for toChapters or modify to divide. Nothing is stored between calls, so an answer depends on the
 * query, the person's roles, the language and the current day.
 */
import type {
  BudgetChapter,
  BudgetExecutionSummary,
  CenterBalance,
  ModifiedBudget,
} from '../../App/features/economic/budgets/BudgetsApi';
import type { ExerciseRecord } from '../../App/features/economic/shared/EconomicApi';
import { type Area, type Call, type Handler, refuse } from '../area';
import { day, text } from '../content';
import { isSought, pageOf } from '../requests';

/** The part that is left is that of the credit in the latest exercise; each earlier one has less. */
const CENTERS: [code: string, credit: number, left: number, ...names: Parameters<typeof text>][] = [
  ['18.01.00', 1_284_500, 0.4, 'Gerencia', 'General manager’s office', 'Gerència'],
  ['18.02.00', 642_300, 0.8, 'Biblioteca universitaria', 'University library', 'Biblioteca universitària'],
  ['18.03.00', 318_750, 0.1, 'Servicio de informática', 'IT services', "Servei d'informàtica"],
  ['18.04.00', 96_400, -0.06, 'Servicio de deportes', 'Sports services', "Servei d'esports"],
  ['18.05.00', 0, 0, 'Escuela de verano', 'Summer school', "Escola d'estiu"],
  ['20.10.00', 412_900, 0.62, 'Facultad de Ciencias', 'Faculty of Science', 'Facultat de Ciències'],
  ['20.11.00', 538_120.5, 0.35, 'Facultad de Medicina', 'Faculty of Medicine', 'Facultat de Medicina'],
  ['20.12.00', 477_060, 0.51, 'Escuela de Ingeniería', 'School of Engineering', "Escola d'Enginyeria"],
  [
    '30.07.02',
    73_815.2,
    0.2,
    'Unidad de apoyo a los proyectos de investigación y a la transferencia del conocimiento',
    'Support unit for research projects and knowledge transfer',
    'Unitat de suport als projectes de recerca i a la transferència del coneixement',
  ],
];

/** How the credit of every centre is shared out, and how fast each chapter is spent. */
const CHAPTERS: [share: number, pace: number, ...names: Parameters<typeof text>][] = [
  [0.46, 1, 'Gastos de personal', 'Staff costs', 'Despeses de personal'],
  [0.22, 1.1, 'Gastos corrientes en bienes y servicios', 'Goods and services', 'Despeses corrents en béns i serveis'],
  [0.03, 0.4, 'Gastos financieros', 'Financial costs', 'Despeses financeres'],
  [0.07, 0.9, 'Transferencias corrientes', 'Current transfers', 'Transferències corrents'],
  [0.15, 0.7, 'Inversiones reales', 'Investments', 'Inversions reals'],
  [0.04, 0.2, 'Transferencias de capital', 'Capital transfers', 'Transferències de capital'],
  [0.02, 0, 'Activos financieros', 'Financial assets', 'Actius financers'],
  [0.01, 1, 'Pasivos financieros', 'Financial liabilities', 'Passius financers'],
];

/**
 * Smaller than the eight chapters, so the first page holds five and the second three.
 */
const CHAPTERS_OF_A_PAGE = 5;

/**
 * Rounds to cents. Sums and shares are worked out unrounded and pass through here last, so
 * 306.6667 is sent as 306.67.
 */
const money = (amount: number) => Math.round(amount * 100) / 100;
const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** Years ago: the last two lack cost centres and a budget. */
const EXERCISES = [0, 1, 2, 3];
/**
 * In this exercise centersOf gives an empty list, yet findBudget can still total the whole budget.
 */
const WITHOUT_CENTERS = 2;
const WITHOUT_BUDGET = 3;

/**
 * Id and year fall together: 57 goes with the current year and 54 with three years before it.
 */
const toExercise = (yearsAgo: number): ExerciseRecord => ({
  id_ejercicio: 57 - yearsAgo,
  codigo_ejercicio: day(0).year() - yearsAgo,
});

/**
 * The part left is divided by yearsAgo + 1. For 18.01.00, 0.4 of 1,284,500 leaves 513,800 in the
 * latest exercise and 256,900 in the one before. A negative part, as in 18.04.00, gives a balance
 * below zero and more spent than the credit. The id is the code without its dots, 180100 for
 * 18.01.00.
 */
const toCenter = ([code, credit, left, ...names]: (typeof CENTERS)[number], yearsAgo: number): CenterBalance => ({
  id_centro_gasto: Number(code.replaceAll('.', '')),
  codigo_centro_gasto: code,
  nombre_centro_gasto: text(...names),
  codigo_ejercicio: toExercise(yearsAgo).codigo_ejercicio,
  credito_total: credit,
  credito_gastado: money(credit * (1 - left / (yearsAgo + 1))),
  saldo_disponible: money((credit * left) / (yearsAgo + 1)),
});

const centersOf = (yearsAgo: number) =>
  yearsAgo === WITHOUT_CENTERS ? [] : CENTERS.map((center) => toCenter(center, yearsAgo));

/**
 * Splits the credit by share, and the spending by share times pace. With a credit of 1,000 and 600
 * spent, staff costs get 460 and use 600 × 0.46 / 0.9 = 306.67, which is 67 %.
 */
function toChapters(credit: number, spent: number): BudgetChapter[] {
  // Dividing by this weighted total, 0.9 with the present table, makes the chapters' spending add
  // up to what was spent. The shares themselves must add up to 1 for the credit to do the same.
  const pace = sum(CHAPTERS.map(([share, speed]) => share * speed));
  return CHAPTERS.map(([share, speed, ...names]) => {
    const total = credit * share;
    const used = (spent * share * speed) / pace;
    // A centre without credit has a total of 0, and the test on it keeps the percentage from
    // becoming NaN. The percentage stops at 100 when a chapter is overspent, but its balance still
    // goes below zero.
    return {
      nombre_capitulo: text(...names),
      credito_total: money(total),
      porcentaje_ejecucion: total ? Math.min(100, Math.round((used / total) * 100)) : 0,
      saldo_disponible: money(total - used),
      credito_gastado: money(used),
    };
  });
}

/** The back end tells the ways in an order of its own, and only those that there were. */
function modify(credit: number, isOnlyMoved: boolean): ModifiedBudget {
  // Credit that is only moved has two amounts that cancel out, so the initial credit equals the
  // total. The other set adds up to 0.13 of the credit: 100,000 now means 13,000 of changes and
  // 87,000 at the start.
  const changes = isOnlyMoved
    ? { transferencias_credito: credit * 0.04, redistribuciones_credito: credit * -0.04 }
    : {
        incorporaciones_credito: credit * 0.09,
        otras_modificaciones: credit * 0.004,
        bajas_anulacion: credit * -0.025,
        creditos_generados: credit * 0.051,
        transferencias_credito: credit * -0.01,
        ampliaciones_credito: 0,
        extraordinarios_suplementos: credit * 0.02,
      };
  // Added up before each way is rounded, so that rounding errors don't pile up in the total.
  const changed = sum(Object.values(changes));
  return {
    creditos_totales: money(credit),
    modificaciones_credito: money(changed),
    creditos_iniciales: money(credit - changed),
    ...Object.fromEntries(Object.entries(changes).map(([way, amount]) => [way, money(amount)])),
  };
}

type Exercise = { call: Call; yearsAgo: number };

/** Ids come in square brackets, and only those who manage or govern the budget may look at it. */
const ofExercise =
  (answer: (exercise: Exercise) => unknown, ...roles: string[]): Handler<unknown> =>
  (call) => {
    // The maintenance role opens every route wrapped here, whatever roles the route itself names.
    // A person without a fitting role gets 403 even if the exercise is unknown too.
    if (![...roles, 'QUMO_MAINTENANCE_1'].some((role) => call.person.roles.includes(role)))
      return refuse(403, { message: 'Not allowed' });
    // The latest exercise is found as 0, which is falsy, hence the comparison with undefined
    // below.
    const yearsAgo = EXERCISES.find((years) => call.query.exercise_id === `[${toExercise(years).id_ejercicio}]`);
    return yearsAgo === undefined ? refuse(400, { message: 'Unknown exercise' }) : answer({ call, yearsAgo });
  };

/** The chosen cost centre, or all of them together; undefined for one that the exercise hasn't. */
function findBudget({ call: { query }, yearsAgo }: Exercise): Record<'credit' | 'spent', number> | undefined {
  // Built from CENTERS and not through centersOf, so the exercise without cost centres still has a
  // total when none is chosen.
  const all = CENTERS.map((center) => toCenter(center, yearsAgo));
  const chosen = query.organic_id
    ? centersOf(yearsAgo).filter(({ id_centro_gasto }) => query.organic_id === `[${id_centro_gasto}]`)
    : all;
  // Without this check an empty choice would add up to 0 and pass for a centre without credit,
  // such as 18.05.00.
  if (chosen.length === 0) return undefined;
  return {
    credit: sum(chosen.map(({ credito_total }) => Number(credito_total))),
    spent: sum(chosen.map(({ credito_gastado }) => Number(credito_gastado))),
  };
}

export const budgets: Area = ({ get }) => {
  const isManager = ['ECON_PASS', 'GOV'];

  get('/ec/budgets/availableexercises', () => ({ items: EXERCISES.map(toExercise) }));

  get(
    '/ec/budgets/expensecenters',
    ofExercise(
      ({ call: { query, language }, yearsAgo }) => {
        // Name and code are joined so that one search text can match either.
        const found = centersOf(yearsAgo).filter(({ nombre_centro_gasto: name, codigo_centro_gasto: code }) =>
          isSought(`${name} ${code}`, query.query_string, language),
        );
        // The amounts are left out: this list just serves to choose a centre.
        return pageOf(
          found.map(({ id_centro_gasto, codigo_centro_gasto, nombre_centro_gasto }) => ({
            id_centro_gasto,
            codigo_centro_gasto,
            nombre_centro_gasto,
          })),
          query.page,
        );
      },
      ...isManager,
    ),
  );

  get(
    '/ec/budgets/budgetexecution',
    ofExercise(
      (exercise) => {
        // Comes before the search for the centre, so this exercise answers with an empty list even
        // for an unknown one.
        if (exercise.yearsAgo === WITHOUT_BUDGET) return { items: [] };
        const budget = findBudget(exercise);
        if (!budget) return refuse(400, { message: 'Unknown cost centre' });
        // Only the chapters are paged. The totals below come from the whole budget and are the
        // same on each page.
        const { items, hasMore } = pageOf(
          toChapters(budget.credit, budget.spent),
          exercise.call.query.page,
          CHAPTERS_OF_A_PAGE,
        );
        const item: BudgetExecutionSummary = {
          codigo_ejercicio: toExercise(exercise.yearsAgo).codigo_ejercicio,
          credito_total: money(budget.credit),
          saldo_disponible: money(budget.credit - budget.spent),
          items,
        };
        // The list holds a single summary, and hasMore speaks of the chapters inside it.
        return { items: [{ item }], hasMore };
      },
      ...isManager,
    ),
  );

  get(
    '/ec/budgets/availablebalance',
    ofExercise(({ call: { query, language }, yearsAgo }) => {
      // centersOf empties just the exercise without cost centres, so the one without a budget
      // borrows its number to get an empty list here.
      const found = centersOf(yearsAgo === WITHOUT_BUDGET ? WITHOUT_CENTERS : yearsAgo).filter(
        ({ nombre_centro_gasto: name, codigo_centro_gasto: code }) =>
          isSought(`${name} ${code}`, query.query_string, language),
      );
      // Largest credit first; with another value or none, the order of CENTERS stays. Sorting in
      // place is harmless because filter has made a new array.
      if (query.sort === '1') found.sort((one, other) => Number(other.credito_total) - Number(one.credito_total));
      return pageOf(found, query.page);
    }, 'ECON_PASS'),
  );

  get(
    '/ec/budgets/budgetmodifications',
    ofExercise(
      (exercise) => {
        if (exercise.yearsAgo === WITHOUT_BUDGET) return { items: [] };
        const budget = findBudget(exercise);
        if (!budget) return refuse(400, { message: 'Unknown cost centre' });
        // The library, 18.02.00, is the one centre whose credit is only moved; the whole budget
        // takes the other set of changes.
        return { items: [modify(budget.credit, exercise.call.query.organic_id === '[180200]')] };
      },
      ...isManager,
    ),
  );
};
