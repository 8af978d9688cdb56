import type { IconName } from '../../Assets/images';
import { sameValue } from '../../core/sameValue';
import type { PollAnswers, PollChoice, PollSummary } from './PollsApi';
import type { PollQuestion } from './pollsSlice';

type Answer = PollAnswers[string];

const ICONS: Readonly<Record<string, IconName>> = { Grado: 'grade', Máster: 'postgrade' };

export const pollIcon = (poll?: PollSummary): IconName => ICONS[poll?.nombre_encuesta ?? ''] ?? 'star';

export const isEditable = (poll?: PollSummary): boolean => poll?.modificable === 'S';

export const isAnswered = (answer: Answer): boolean => !sameValue(answer, null);

/** The choice that an answer stands for; stored answers may be texts where the choices have numbers. */
export const chosenOf = ({ choices }: PollQuestion, answer: Answer): PollChoice | undefined =>
  isAnswered(answer) ? choices?.find(({ value }) => sameValue(value, answer)) : undefined;
